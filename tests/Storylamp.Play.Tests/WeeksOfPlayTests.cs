/*
 * Plays one life as a chain of sessions on the same data folder, with hours or days between them,
 * and checks after each that nothing was lost. The test method loops until the weeks are over;
 * Play runs a single session, in which the disk may be killed, the device may sleep and the
 * connection may fail. The wallet and belongings watches live as long as the test and carry their
 * knowledge from one game to the next. The time does so as well, and the seed decides all the
 * random choices made here.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Headless.XUnit;

namespace Storylamp.Play.Tests;

/// <summary>
/// Weeks in the life of a player for whom everything is switched on, whose game is killed, whose device sleeps, and whose
/// connection comes and goes.
/// </summary>
public sealed class WeeksOfPlayTests : IDisposable
{
    private static readonly Size SmallWindow = new(135, 240);
    /// <summary>
    /// With an average of about 50 hours, three weeks take some ten sessions.
    /// </summary>
    private static readonly double[] HoursBetween = [0.01, 8, 24, 48, 168];

    // One game that stays in memory weighs some twenty; all that games share weighs about fifty.
    private const double MostMegabytes = 150;

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly WalletWatch _wallet = new();
    private readonly BelongingsWatch _belongings = new();
    private readonly List<string> _sessions = [];
    private TimeSpan _time;

    /// <summary>Two of them, or as many and as long ones as the environment asks for: STORYLAMP_SEEDS=1-60 STORYLAMP_WEEKS=5.</summary>
    public static TheoryData<int, int> Lives()
    {
        // A single number works too: it is then both first and last, and gives one seed. The
        // default of 4-5 gives 5 - 4 + 1 = 2 lives.
        var seeds = (Environment.GetEnvironmentVariable("STORYLAMP_SEEDS") ?? "4-5").Split('-').Select(ParseNumber).ToList();
        var weeks = ParseNumber(Environment.GetEnvironmentVariable("STORYLAMP_WEEKS") ?? "3");
        return [.. Enumerable.Range(seeds[0], seeds[^1] - seeds[0] + 1).Select(seed => (seed, weeks))];
    }

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [AvaloniaTheory]
    [MemberData(nameof(Lives))]
    public void Over_weeks_with_all_that_there_is_nothing_is_lost_and_nothing_stays(int seed, int weeks)
    {
        var (random, player) = (new Random(seed), new RandomPlayer(seed, frameSeconds: 1.0 / 20));
        try
        {
            while (_time < TimeSpan.FromDays(7 * weeks))
            {
                Play(player, random);
                // Play has disposed its game by now, so a full collection leaves only what games
                // share and what still holds on to an ended one.
                var megabytes = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
                Assert.True(megabytes < MostMegabytes, $"Ended games leave {megabytes:F0} MB behind.");
                _time += TimeSpan.FromHours(HoursBetween[random.Next(HoursBetween.Length)]);
            }
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException(
                $"Seed {seed}: {exception.Message}\n{string.Join('\n', _sessions)}\n{player.Describe()}", exception);
        }
    }

    /// <summary>From a start of the game to its end, of whatever kind.</summary>
    private void Play(RandomPlayer player, Random random)
    {
        // One session in three gets a limit from 1 to 499; for the others the limit is too high to
        // matter.
        var disk = new KilledDisk(random.Next(3) == 0 ? random.Next(1, 500) : int.MaxValue);
        using var game = new TestGame(_data, disk);
        game.Host.Random = new Random(random.Next());
        game.Step(_time.TotalSeconds);
        _wallet.Follow(game.Facade);
        _belongings.Follow(game.Facade);
        // Read before the launch, to know which purchases this session finds unfinished.
        var paid = StorePurchases.ReadOpen(_data);
        game.LaunchWithCatalogue(EverythingOn.Settings(_time.Days / 7)).Screen.Resize(SmallWindow);
        var connection = new Connection(game, random);
        var (log, deadEnd) = (new LogWatch(game, connection), new DeadEndWatch(game));
        // Attached after the launch, so a kill during the launch is noticed only through IsKilled
        // below. Quit ends the loop of the player.
        disk.Killed += () =>
        {
            connection.Cut();
            game.Host.Quit?.Invoke();
        };
        _sessions.Add($"{_time:d\\ hh\\:mm} begins, with {_belongings}");
        try
        {
            if (!disk.IsKilled)
                PlayFor(random.Next(20, 80));
            if (random.Next(4) == 0 && !disk.IsKilled && !player.HasClosed)
            {
                // The device sleeps for 1 to 29 hours while the game stays open, and then play
                // goes on for half a minute.
                game.Step(random.Next(1, 30) * 3600);
                PlayFor(30);
            }
            connection.Restore();
            // Compared with false so that a missing proxy, which gives null, also keeps the player
            // from being sent to the lobby.
            if (game.Facade.FindSoftStartProxy()?.IsAvailable() == false)
                player.ReturnToLobby();
        }
        catch (IOException) when (disk.IsKilled)
        {
        }
        // The loop was stepped to the old time before the launch, so its time already includes all
        // earlier sessions.
        _time = TimeSpan.FromSeconds(game.Host.Loop.UnscaledTime);
        if (disk.IsKilled)
        {
            _sessions.Add("killed");
            // A change may have been saved without being reported, or the other way round, so the
            // sums are taken from the wallet again. The remaining checks are skipped for the same
            // reason.
            _wallet.Forget();
            return;
        }
        Check();
        _belongings.Check(game.Facade);
        // What was unfinished at the start must be settled by now; purchases begun in this session
        // may stay open. A closed game or a bad connection excuses the rest.
        if (!player.HasClosed && !connection.HasBeenBad)
            Assert.Empty(paid.Intersect(StorePurchases.ReadOpen(_data)));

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
            _wallet.Check(game.Facade);
        }
    }

    private static int ParseNumber(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
