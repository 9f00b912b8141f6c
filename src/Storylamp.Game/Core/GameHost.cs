using Storylamp.Engine.Audio;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Records;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Core;

/// <summary>What one running game stands on: its time, its files, its reports.</summary>
public sealed class GameHost
{
    private readonly Dictionary<Type, object> _parts = [];
    private IAudioOutput _sound;

    /// <param name="dataFolder">Where everything of this player lies; by default the system's place for application data.</param>
    /// <param name="clock">The system's by default.</param>
    /// <param name="disk">What the player's records are saved with.</param>
    public GameHost(string? dataFolder = null, TimeProvider? clock = null, Disk? disk = null)
    {
        DataFolder = Path.GetFullPath(dataFolder ?? DefaultDataFolder);
        Clock = new GameClock(clock ?? TimeProvider.System);
        Loop = new FrameLoop(Clock);
        Tweens = new Tweener(Loop);
        Crash = new FileCrashReporter(LogFolder, Loop.Clock);
        Events = new EventLog(LogFolder, Loop.Clock);
        var records = new RecordFiles(DataFolder, disk ?? new Disk());
        Files = new FileHandling(this, records);
        Preferences = new Preferences(records, Path.Combine(DataFolder, "preferences.json"));
        Device = new DeviceInfo(Preferences);
        _sound = new SilentAudioOutput(Sound, Loop.Clock);
        Loop.Updating += () => _sound.Update();
        Loop.RoutineFailed += ReportFailure;
        Tweens.CallbackFailed += ReportFailure;
    }

    public string DataFolder { get; }

    /// <summary>The persisted records of the player.</summary>
    public string PlayerFolder => Path.Combine(DataFolder, "player");

    public string BundleCacheFolder => Path.Combine(DataFolder, "bundles");

    public string LogFolder => Path.Combine(DataFolder, "logs");

    public string BackendFolder => Path.Combine(DataFolder, "backend");

    /// <summary>The same as the loop's clock.</summary>
    public GameClock Clock { get; }

    public FrameLoop Loop { get; }

    public Tweener Tweens { get; }

    /// <summary>Decides what chance decides for the player; a test that wants the same again sets a seeded one.</summary>
    public Random Random { get; set; } = Random.Shared;

    /// <summary>Everything that sounds; unheard until <see cref="OpenSound"/>.</summary>
    public AudioMixer Sound { get; } = new();

    public Preferences Preferences { get; }

    public DeviceInfo Device { get; }

    public WebPages Pages { get; } = new();

    /// <summary>Closes the window, and the game with it; the window sets this.</summary>
    public Action? Quit { get; set; }

    public FileHandling Files { get; }

    public ICrashReporter Crash { get; set; }

    /// <summary>What the services that watch the game would be told.</summary>
    public EventLog Events { get; }

    /// <summary>The system's place for application data.</summary>
    public static string DefaultDataFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Storylamp");

    /// <summary>The one object of its type that a layer above keeps for this game; made when first asked for.</summary>
    public T Keep<T>(Func<T> make)
        where T : class
    {
        if (!_parts.TryGetValue(typeof(T), out var part))
            _parts[typeof(T)] = part = make();
        return (T)part;
    }

    /// <summary>Lets the game be heard, if the system has a sound device.</summary>
    public void OpenSound()
    {
        _sound.Dispose();
        _sound = AudioOutput.Open(Sound, Loop.Clock);
    }

    public void CloseSound() => _sound.Dispose();

    /// <summary>
    /// Deletes all that tells of the player on this device. What the game still has in memory is not saved any more. False
    /// when something could not be deleted.
    /// </summary>
    public bool ErasePlayer()
    {
        if (!Files.Erase(PlayerFolder))
            return false;
        Preferences.Erase();
        Events.Erase();
        Crash.Erase();
        return Files.Erase(LogFolder) && Files.EraseSetAside(BackendFolder);
    }

    /// <summary>Does what may fail without harm to what comes after it; a failure is reported.</summary>
    public void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            ReportFailure(exception);
        }
    }

    /// <inheritdoc cref="Try(Action)"/>
    public async Task Try(Func<Task> action)
    {
        try
        {
            await action();
        }
        catch (Exception exception)
        {
            ReportFailure(exception);
        }
    }

    /// <summary>Reports a failure that nobody handled and after which the game goes on.</summary>
    public void ReportFailure(Exception exception)
    {
        Crash.LogException(exception);
        Ovrix.LogError(exception);
    }
}
