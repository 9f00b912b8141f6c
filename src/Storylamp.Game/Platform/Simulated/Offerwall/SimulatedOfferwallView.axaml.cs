using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The tasks of the simulated offer wall. A tap is all that they take.</summary>
internal sealed partial class SimulatedOfferwallView : SimulatedWindow
{
    public SimulatedOfferwallView()
        : this([], [])
    {
    }

    /// <param name="payments">What each task pays.</param>
    /// <param name="done">The tasks that were done today.</param>
    public SimulatedOfferwallView(IReadOnlyList<int> payments, IReadOnlyCollection<int> done)
    {
        InitializeComponent();
        for (var i = 0; i < payments.Count; i++)
            Tasks.Children.Add(MakeTask(i, payments[i], done.Contains(i)));
        BackButton.Click += (_, _) => GoBack();
    }

    /// <summary>The player has done the task with this number.</summary>
    public event Action<int>? Done;

    public event Action? Closed;

    public override void GoBack()
    {
        var closed = Closed;
        Closed = null;
        closed?.Invoke();
    }

    private SimulatedOfferwallTask MakeTask(int number, int payment, bool isDone)
    {
        var task = new SimulatedOfferwallTask(number, payment);
        task.DoButton.IsEnabled = !isDone;
        task.DoButton.Click += (_, _) =>
        {
            task.DoButton.IsEnabled = false;
            Done?.Invoke(number);
        };
        return task;
    }
}
