/*
 * Keeps a balance and the day's finished tasks in a file, and shows the tasks in a view on the
 * canvas. RequestContent makes content ready and ShowContent uses that up. A task done in the view
 * goes through Pay into the balance, which the game reads with GetBalance and lowers with Spend.
 * They share the one Record behind State, which is read at first use and saved whenever the
 * balance changes.
 */
using System.Globalization;

namespace Storylamp.Game.Platform;

/// <summary>Small tasks that can be done once a day. What they have paid waits here, also while the game does not run.</summary>
internal sealed class SimulatedOfferwall(GameHost host, QeltDoOnMainThread mainThread) : IOfferwall
{
    private static readonly int[] Payments = [1, 2, 3];

    private readonly string _path = Path.Combine(host.DataFolder, "offerwall.json");
    private Record? _record;

    public event Action? ContentReady;

    public event Action? ContentDismissed;

    public bool IsConnected { get; private set; }

    public bool IsContentReady { get; private set; }

    private Record State => _record ??= host.Files.GetFromFileOrNull<Record>(_path) ?? new Record();

    private string Today => host.Clock.GetLocalNow().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    public void SetConsent(bool hasAccepted)
    {
    }

    public async Task Connect() => IsConnected = await mainThread.Answer(true);

    public void RequestContent() => mainThread.Execute(() =>
    {
        IsContentReady = true;
        ContentReady?.Invoke();
    });

    public void ShowContent(int factor)
    {
        // A new local day clears the finished tasks but keeps the balance; the change reaches the
        // file with the next Save.
        if (State.day != Today)
            (State.day, State.done) = (Today, []);
        IsContentReady = false;
        // A factor of 10 makes the tasks pay 10, 20 and 30. The view and Pay use this same list,
        // so the player gets what was shown.
        var payments = Payments.Select(payment => payment * factor).ToList();
        var view = new SimulatedOfferwallView(payments, State.done);
        view.Done += task => Pay(task, payments[task]);
        view.Closed += () =>
        {
            host.Canvas.Children.Remove(view);
            mainThread.Execute(() => ContentDismissed?.Invoke());
        };
        host.Canvas.Children.Add(view);
    }

    public Task<int> GetBalance() => mainThread.Answer(State.balance);

    public Task Spend(int amount)
    {
        State.balance -= amount;
        Save();
        return mainThread.Answer(true);
    }

    private void Pay(int task, int payment)
    {
        State.done.Add(task);
        State.balance += payment;
        Save();
    }

    private void Save() => host.Files.SaveObjectToFile(_path, State, encode: false, prettyPrint: true);

    public sealed class Record
    {
        public int balance;

        /// <summary>On which the tasks were done.</summary>
        public string day = "";
        public List<int> done = [];
    }
}
