using Avalonia;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Tests.Playing;

namespace Storylamp.Play.Tests;

/// <summary>A device over weeks: its game is killed, it sleeps in the middle of a chapter, its connection comes and goes.</summary>
internal sealed class LastingDevice(string name) : IDisposable
{
    private static readonly Size SmallWindow = new(135, 240);

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly WalletWatch _wallet = new();
    private readonly BelongingsWatch _belongings = new();
    private KnownLogin? _login;

    /// <summary>Two devices of a player who signs in with the same profile on each, and with the same server.</summary>
    public static IReadOnlyList<LastingDevice> MakePair()
    {
        LastingDevice[] devices = [new("phone") { _login = new() }, new("tablet") { _login = new() }];
        (devices[0]._belongings.Other, devices[1]._belongings.Other) = (devices[1]._belongings, devices[0]._belongings);
        // Only one of them is played at a time, and brings the server along.
        var folders = devices.Select(device => Path.Combine(device._data, "backend")).ToList();
        Directory.CreateDirectory(folders[0]);
        Directory.CreateSymbolicLink(folders[1], folders[0]);
        return devices;
    }

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>From a start of the game to its end, of whatever kind.</summary>
    /// <param name="time">When it starts.</param>
    /// <param name="player">Who plays.</param>
    /// <param name="random">Decides what happens to the device.</param>
    /// <param name="sessions">What happened so far.</param>
    /// <returns>When it ended.</returns>
    public TimeSpan Play(TimeSpan time, RandomPlayer player, Random random, List<string> sessions)
    {
        var disk = new KilledDisk(random.Next(3) == 0 ? random.Next(1, 500) : int.MaxValue);
        using var game = new TestGame(_data, disk);
        game.Host.Random = new Random(random.Next());
        game.Step(time.TotalSeconds);
        _wallet.Follow(game.Facade);
        _belongings.Follow(game.Facade);
        using var prices = new PriceWatch(game.Facade);
        var paid = StorePurchases.ReadOpen(_data);
        game.LaunchWithCatalogue(EverythingOn.Settings(time.Days / 7), SignInWithProfile).Screen.Resize(SmallWindow);
        var connection = new Connection(game, random);
        var (log, deadEnd) = (new LogWatch(game, connection), new DeadEndWatch(game));
        disk.Killed += () =>
        {
            connection.Cut();
            game.Host.Quit?.Invoke();
        };
        sessions.Add($"{time:d\\ hh\\:mm} {name} begins, with {_belongings}");
        try
        {
            if (!disk.IsKilled)
                PlayFor(random.Next(20, 80));
            if (random.Next(4) == 0 && !HasEnded())
            {
                game.Step(random.Next(1, 30) * 3600);
                PlayFor(30);
            }
            connection.Restore();
            if (game.Facade.FindSoftStartProxy()?.IsAvailable() == false)
            {
                player.ReturnToLobby();
                if (_login != null && !HasEnded() && !game.Facade.GetSynchronizationWrapperMediator().IsLoggedIn())
                    SignIn();
            }
        }
        catch (IOException) when (disk.IsKilled)
        {
        }
        time = TimeSpan.FromSeconds(game.Host.Loop.UnscaledTime);
        if (disk.IsKilled)
        {
            sessions.Add("killed");
            _wallet.ExpectKill();
            return time;
        }
        Check();
        _belongings.Check(game.Facade);
        if (!player.HasClosed && !connection.HasBeenBad)
            Assert.Empty(paid.Intersect(StorePurchases.ReadOpen(_data)));
        return time;

        bool HasEnded() => disk.IsKilled || player.HasClosed;

        void SignIn()
        {
            sessions.Add("signs in");
            game.OpenSaveProgress();
            game.Screen.Tap("settings/saveProgressPage/google");
            PlayFor(20);
            connection.Restore();
            player.ReturnToLobby();
        }

        void PlayFor(double seconds) => player.Play(game, game.Host.Loop.UnscaledTime + seconds, () =>
        {
            if (disk.IsKilled)
                return;
            Check();
            connection.Check();
            if (deadEnd.IsStuck())
                player.GoOn();
        });

        void Check()
        {
            log.Check();
            prices.Check();
            _wallet.Check(game.Facade);
            // Between two devices, the player may have given something up, and after two months the game forgets what it has noted.
            if (_login == null && time.TotalDays < 50 && game.Facade.FindCurrencyTrackingProxy()?.proxyData.currencyTrackingInitialized == true)
                Assert.Empty(Ledger.FindUnexplained(game.Facade, countsKeys: false));
        }
    }

    private PlatformServices SignInWithProfile(PlatformServices platform) => _login == null
        ? platform
        : platform with { SocialLogins = new Dictionary<SyncSNType, ISocialLogin> { [SyncSNType.G] = _login } };
}
