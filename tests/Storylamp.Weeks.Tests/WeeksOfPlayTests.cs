using System.Globalization;
using Avalonia.Headless.XUnit;

namespace Storylamp.Play.Tests;

/// <summary>Weeks in the life of a player for whom everything is switched on, with one device or two.</summary>
public sealed class WeeksOfPlayTests
{
    private static readonly double[] HoursBetween = [0.01, 8, 24, 48, 168];

    // All that games share weighs about fifty, and a game that ended in a full picture up to 180: the last of them stays until another begins.
    // Of the more than ten in a life none else may stay.
    private const double MostMegabytes = 270;

    /// <summary>A few of them, or as many and as long ones as the environment asks for: STORYLAMP_SEEDS=1-60 STORYLAMP_WEEKS=5.</summary>
    public static TheoryData<int, int> Lives() => Choose("4-5");

    public static TheoryData<int, int> LivesWithTwoDevices() => Choose("2");

    [AvaloniaTheory]
    [MemberData(nameof(Lives))]
    public void Over_weeks_with_all_that_there_is_nothing_is_lost_and_nothing_stays(int seed, int weeks)
    {
        using var device = new LastingDevice("device");
        Live(seed, weeks, device);
    }

    [AvaloniaTheory]
    [MemberData(nameof(LivesWithTwoDevices))]
    public void With_two_devices_nothing_is_lost_that_the_player_did_not_give_up(int seed, int weeks)
    {
        var devices = LastingDevice.MakePair();
        using var phone = devices[0];
        using var tablet = devices[1];
        Live(seed, weeks, phone, tablet);
    }

    private static double Megabytes() => GC.GetTotalMemory(forceFullCollection: true) / 1e6;

    private static void Live(int seed, int weeks, params LastingDevice[] devices)
    {
        var (random, player) = (new Random(seed), new RandomPlayer(seed, frameSeconds: 1.0 / 20));
        var sessions = new List<string>();
        var before = Megabytes();
        try
        {
            for (var time = TimeSpan.Zero; time < TimeSpan.FromDays(7 * weeks);)
            {
                var device = devices.Length == 1 ? devices[0] : devices[random.Next(devices.Length)];
                time = device.Play(time, player, random, sessions);
                var left = Megabytes() - before;
                Assert.True(left < MostMegabytes, $"Ended games leave {left:F0} MB behind.");
                time += TimeSpan.FromHours(HoursBetween[random.Next(HoursBetween.Length)]);
            }
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException(
                $"Seed {seed}: {exception.Message}\n{string.Join('\n', sessions)}\n{player.Describe()}", exception);
        }
    }

    private static TheoryData<int, int> Choose(string seeds)
    {
        var weeks = int.Parse(Environment.GetEnvironmentVariable("STORYLAMP_WEEKS") ?? "3", CultureInfo.InvariantCulture);
        return [.. Seeds.Choose(seeds).Select(seed => (seed, weeks))];
    }
}
