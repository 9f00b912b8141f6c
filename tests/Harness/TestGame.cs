using Microsoft.Extensions.Time.Testing;
using Storylamp.Backend;
using Storylamp.Engine.Records;
using Storylamp.Gallery;
using Storylamp.Game.Startup;

namespace Storylamp.Game.Tests.Harness;

/// <summary>
/// A game in a test: a facade of its own, a clock that moves only when the test says so, and a temporary data folder.
/// Work on other threads is let finish before time goes on.
/// </summary>
public sealed class TestGame : IDisposable
{
    public const double FrameSeconds = 1.0 / 60;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly bool _ownsData;
    private GameClock? _wallClock;
    private TestScreen? _screen;
    private BackendServer? _server;

    /// <param name="data">The data folder of an earlier game, to start again where that one ended.</param>
    /// <param name="disk">What the player's records are saved with.</param>
    public TestGame(string? data = null, Disk? disk = null)
    {
        _ownsData = data == null;
        Data = data ?? Directory.CreateTempSubdirectory("storylamp-").FullName;
        Host = new GameHost(Data, WallClock, disk);
        Facade = new Facade(Host);
        foreach (var steps in GameParts.MakeSteps(Facade))
            Facade.RegisterProxy(steps);
        Ovrix.logMessageReceived += Remember;
    }

    /// <summary>Raised before the game goes.</summary>
    public event Action? Ending;

    /// <summary>It begins on a Monday. For another day, <see cref="Step"/> there before the launch, which else has a frame of days.</summary>
    public FakeTimeProvider Clock { get; } = new(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));

    /// <summary>The device's clock. Set ahead by its offset, it has gone on while the computer slept.</summary>
    public GameClock WallClock => _wallClock ??= new GameClock(Clock);

    public string Data { get; }

    public GameHost Host { get; }

    public Facade Facade { get; }

    /// <summary>What was logged since the start, as "Error [Channel] text".</summary>
    public List<string> Log { get; } = [];

    /// <summary>The names of the notifications that <see cref="Listen"/> was asked for, as they came.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>
    /// The game's window, opened at first use, with all that windows stand on. Only for tests marked with AvaloniaFact or
    /// AvaloniaTheory.
    /// </summary>
    public TestScreen Screen => _screen ??= Open();

    /// <summary>This game's own server, on the same clock; <see cref="ConnectServer"/> starts it.</summary>
    public BackendServices Server => _server!.Services;

    public INetworkConfiguration ServerAddress { get; private set; } = null!;

    /// <summary>Gives the game a real server, which keeps its data in the game's folder, and the way to it.</summary>
    /// <param name="settings">What the operator's settings file says.</param>
    /// <param name="bundles">The folder of what is published; by default what the test publishes itself.</param>
    public TestGame ConnectServer(string settings = "{}", string? bundles = null)
    {
        Directory.CreateDirectory(Host.BackendFolder);
        File.WriteAllText(Path.Combine(Host.BackendFolder, "server.json"), settings);
        _server = BackendServer.Start(new BackendOptions
        {
            DataFolder = Host.BackendFolder,
            BundleFolder = bundles ?? PublishedContent.FolderOf(this),
            Clock = WallClock,
            SettingsClock = Host.Clock,
            OnFailure = exception => Ovrix.LogError(exception, "Server"),
            OnSlip = slip => Ovrix.LogError(slip, "Settings"),
        });
        Host.Pages.OwnServer = _server.Address;
        return ConnectTo(new VelvetineNetworkConfiguration(_server.Address));
    }

    /// <summary>Gives the game the way to another one's server, as a second device of the player has it.</summary>
    public TestGame ConnectTo(INetworkConfiguration server)
    {
        ServerAddress = server;
        Facade.RegisterProxy(new NetworkClientWrapper(Facade, server));
        Facade.RegisterProxy(new ConfigServerDataProxy(Facade, server));
        return this;
    }

    /// <summary>Lets the game know the time, from its server.</summary>
    public TestGame StartServerTime()
    {
        if (_server == null)
            ConnectServer();
        var time = new TimeServerProxy(Facade);
        Facade.RegisterProxy(time);
        Run(time.Initialize);
        return this;
    }

    public void Listen(params string[] names) =>
        new NotificationObserver(Facade, names).onNotificationReceived += notification => Heard.Add(notification.name);

    public void Step(double seconds = FrameSeconds)
    {
        FinishOutsideWork();
        Clock.Advance(TimeSpan.FromSeconds(seconds));
        Host.Loop.Step();
        _screen?.ShowFrame();
    }

    public void RunFor(double seconds, double frameSeconds = FrameSeconds)
    {
        for (var end = Host.Loop.UnscaledTime + seconds; Host.Loop.UnscaledTime < end - frameSeconds / 2;)
            Step(frameSeconds);
    }

    /// <summary>Steps until the condition holds; fails after the given seconds of game time.</summary>
    public void RunUntil(Func<bool> condition, double withinSeconds = 60)
    {
        var end = Host.Loop.UnscaledTime + withinSeconds;
        while (!condition())
        {
            Assert.True(Host.Loop.UnscaledTime < end, $"Nothing came of it. Log:\n{string.Join('\n', Log)}");
            Step();
        }
    }

    /// <summary>Starts a routine on the game's main thread and steps until it has ended.</summary>
    public T Run<T>(Func<Task<T>> routine, double withinSeconds = 60)
    {
        Task<T>? task = null;
        Host.Loop.Start(() => task = routine());
        RunUntil(() => task!.IsCompleted, withinSeconds);
        return task!.GetAwaiter().GetResult();
    }

    public void Run(Func<Task> routine, double withinSeconds = 60) => Run(async () =>
    {
        await routine();
        return true;
    }, withinSeconds);

    public void Dispose()
    {
        Ending?.Invoke();
        Ovrix.logMessageReceived -= Remember;
        _screen?.Close();
        SpinWait.SpinUntil(() => Host.Loop.OutsideWork == 0, TimeSpan.FromSeconds(1));
        // On another thread: the server's end may not wait for this one, which waits for it.
        Task.Run(async () => await (_server?.DisposeAsync() ?? default)).Wait(Patience);
        // A game that still loads writes on; its folder can go when that is over, however busy the machine is.
        SpinWait.SpinUntil(() => Host.Loop.OutsideWork == 0, Patience);
        if (_ownsData)
            Directory.Delete(Data, recursive: true);
    }

    private TestScreen Open()
    {
        GalleryGame.Prepare(Facade);
        return new TestScreen(this);
    }

    private void FinishOutsideWork()
    {
        // What the server holds back on purpose needs time to go on.
        if (!SpinWait.SpinUntil(() => Host.Loop.OutsideWork <= (_server?.Services.Faults.Delayed ?? 0), Patience))
            Assert.Fail("Work outside the main thread does not end.");
        // It notices a moment later that the game has given up on it; until then it would pass for the next request.
        if (_server?.Services.Faults.Delayed > 0)
            SpinWait.SpinUntil(() => false, 3);
    }

    private void Remember(LogType type, object? message, string channel)
    {
        lock (Log)
            Log.Add($"{type} [{channel}] {message}");
    }
}
