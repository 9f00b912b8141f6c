/*
 * Checks small helpers with fixed inputs: dates and timer texts, versions, differences of
 * dictionaries, the semaphore and names from outside. The tests share no state but the unit names
 * for countdowns.
 */
using Storylamp.Engine.Records;

namespace Storylamp.Game.Tests.Core;

public sealed class UtilitiesTests
{
    private static readonly string[] Units = ["d", "h", "m", "s"];

    /// <summary>
    /// What goes past the range of DateTime stops at its nearer end, year 9999 or year 1, and NaN
    /// counts as the lower end. 48 hours are simply added and stay in 2026.
    /// </summary>
    [Theory]
    [InlineData(1e30, 9999)]
    [InlineData(48, 2026)]
    [InlineData(-1e30, 1)]
    [InlineData(double.NaN, 1)]
    public void However_long_an_operator_lets_something_run_it_has_an_end(double hours, int year) =>
        Assert.Equal(year, new DateTime(2026, 1, 1).PlusHours(hours).Year);

    /// <summary>
    /// Missing parts become 0 and a fourth is dropped, but an empty or non-numeric part makes the
    /// whole text no version, and the result is null.
    /// </summary>
    [Theory]
    [InlineData("1.2.3", "1.2.3")]
    [InlineData(" 2", "2.0.0")]
    [InlineData("2.5.7.9", "2.5.7")]
    [InlineData("2..1", null)]
    [InlineData("2.x", null)]
    [InlineData("", null)]
    public void Versions_are_read(string text, string? expected) => Assert.Equal(expected, Version.FromString(text)?.ToString());

    [Fact]
    public void Versions_compare_by_number_and_the_static_test_takes_the_base_first()
    {
        // The static form asks whether the second version reaches the first, the instance form
        // whether its own object reaches the argument. 1.10.0 passes 1.2.3 because 10 > 2;
        // compared as text it would not.
        Assert.True(Version.IsGreaterThanOrEqual(new Version(1, 2, 3), new Version(1, 10, 0)));
        Assert.False(Version.IsGreaterThanOrEqual(new Version(1, 10, 0), new Version(1, 9, 9)));
        Assert.True(new Version(2, 0, 0).IsGreaterThanOrEqual(new Version(1, 99, 99)));
    }

    /// <summary>
    /// Here max limits the units from the largest shown: 2 d 5 h 7 m 9 s with 3 loses its seconds.
    /// min keeps units although they are zero, so 9 seconds with 2 become "00m 09s", and a zero
    /// span with 0 gives no text.
    /// </summary>
    [Theory]
    [InlineData("2.05:07:09", 1, 3, false, "2d 5h 7m")]
    [InlineData("00:07:09", 1, 3, false, "7m 9s")]
    [InlineData("00:00:09", 2, 2, true, "00m 09s")]
    [InlineData("00:00:00", 1, 4, false, "0s")]
    [InlineData("00:00:00", 0, 4, false, "")]
    public void Countdowns_leave_out_leading_zeros(string span, int min, int max, bool zerofill, string expected) =>
        Assert.Equal(expected, TimeSpan.Parse(span).ConvertToTestableTimerText(Units, min, max, zerofill));

    [Fact]
    public void Timer_texts_count_hours_past_a_day()
    {
        // One day and 2 hours make 26 hours in the texts that have no place for days.
        var span = new TimeSpan(1, 2, 3, 4);
        Assert.Equal("26:03:04", span.ConvertToShortTimerText());
        Assert.Equal("26 : 03 : 04", span.ConvertToDefaultTimerText());
        Assert.Equal("1 d 02 h 03 m 04 s", span.ConvertToExtendedTimerText());
        Assert.Equal("1d 02h", span.ConvertToTimerTextWithDaysAndHoursOnly());
    }

    /// <summary>
    /// After closing time the moment moves to the next day's opening, before opening to that of the
    /// same day. With 20 to 8 the window runs over midnight: 03:00 lies inside and stays, 12:00
    /// waits until 20:00.
    /// </summary>
    [Theory]
    [InlineData(9, 21, "10:30", "2026-03-02 10:30")]
    [InlineData(9, 21, "22:15", "2026-03-03 09:00")]
    [InlineData(9, 21, "07:45", "2026-03-02 09:00")]
    [InlineData(20, 8, "03:00", "2026-03-02 03:00")]
    [InlineData(20, 8, "12:00", "2026-03-02 20:00")]
    public void A_moment_is_moved_into_the_allowed_hours(int min, int max, string time, string expected) =>
        Assert.Equal(DateTime.Parse(expected), DateTime.Parse("2026-03-02 " + time).CorrectToAllowedHours(min, max));

    [Fact]
    public void Unix_seconds_round_a_half_to_the_even_neighbour()
    {
        Assert.Equal(2, TimeExtensions.Epoch.AddSeconds(1.5).ToUnixTimeSeconds());
        Assert.Equal(2, TimeExtensions.Epoch.AddSeconds(2.5).ToUnixTimeSeconds());
        // Milliseconds go by another rule than seconds: -1.5 is cut towards zero, where rounding
        // to the even neighbour would give -2.
        Assert.Equal(-1, TimeExtensions.Epoch.AddMilliseconds(-1.5).ToUnixTimeMilliseconds());
    }

    [Fact]
    public void A_difference_tells_what_was_added_or_changed()
    {
        var origin = new Dictionary<string, int> { ["a"] = 1, ["b"] = 2, ["d"] = 4 };
        var compared = new Dictionary<string, int> { ["a"] = 1, ["b"] = 3, ["c"] = 7 };
        // The values come from the compared dictionary. "a" is equal and left out, and so is "d",
        // which the origin alone has.
        Assert.Equal(new Dictionary<string, int> { ["b"] = 3, ["c"] = 7 }, origin.CompareWith(compared));
    }

    [Fact]
    public void The_semaphore_lets_routines_through_in_the_order_of_their_asking()
    {
        var semaphore = new SimpleSemaphore();
        // ToList makes the three calls once and in order; without it each look at the list would
        // ask the semaphore again.
        var waits = Enumerable.Range(0, 3).Select(_ => semaphore.WaitAsync()).ToList();
        Assert.Equal([true, false, false], waits.Select(wait => wait.IsCompleted));
        semaphore.Release();
        Assert.Equal([true, true, false], waits.Select(wait => wait.IsCompleted));
        semaphore.Release();
        semaphore.Release();
        // Three entries allow three releases: the first two hand the place on, the third frees it,
        // and a fourth has nothing to give back.
        Assert.Throws<InvalidOperationException>(semaphore.Release);
    }

    /// <summary>
    /// Backslashes and a drive letter are refused on every system, also where they are ordinary
    /// characters in a file name.
    /// </summary>
    [Theory]
    [InlineData("../pm")]
    [InlineData("/etc/passwd")]
    [InlineData("a//b")]
    [InlineData("a\\..\\b")]
    [InlineData("C:x")]
    [InlineData("")]
    public void A_name_from_outside_never_leaves_its_folder(string name)
    {
        Assert.Throws<ArgumentException>(() => SafeName.Inside("/data", name));
        Assert.Throws<ArgumentException>(() => SafeName.Id(name));
    }
}
