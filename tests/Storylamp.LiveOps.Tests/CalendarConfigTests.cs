/*
 * Checks the calendar's settings without a running game: which seasonal look applies on a date,
 * which gift belongs to a day, and what an operator is told about faulty settings. The first tests
 * build CalendarConfig in code, with Gift and Day as shorthands; the later ones pass JSON through
 * RecordCheck, which hands each complaint to a callback that collects them in a list. Complaints
 * begin with the path of the faulty record, and that is what the tests compare.
 */
using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using static Storylamp.Game.LiveOps.Events.CalendarConfig;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class CalendarConfigTests
{
    /// <summary>
    /// The entries are deliberately out of calendar order, so the result cannot depend on their
    /// sequence. Only Halloween has a length: 10 days from 25 October run up to and including 3
    /// November, and on the 4th the look returns to Autumn. The others last until the next one
    /// starts, which is why 5 January is still Winter.
    /// </summary>
    private static readonly Template[] Year =
    [
        new() { startMonth = 12, startDay = 1, name = "Winter" },
        new() { startMonth = 10, startDay = 25, name = "Halloween", length = 10 },
        new() { startMonth = 3, startDay = 1, name = "Spring" },
        new() { startMonth = 6, startDay = 1, name = "Summer" },
        new() { startMonth = 9, startDay = 1, name = "Autumn" },
    ];

    [Theory]
    [InlineData("2026-01-05", "Winter")]
    [InlineData("2026-03-05", "Spring")]
    [InlineData("2026-10-30", "Halloween")]
    [InlineData("2026-11-03", "Halloween")]
    [InlineData("2026-11-04", "Autumn")]
    [InlineData("2026-12-31", "Winter")]
    public void The_look_follows_the_year_and_a_festival_keeps_it_while_it_lasts(string date, string expected) =>
        Assert.Equal(expected, new CalendarConfig { templates = Year }.GetTemplateName(Day(date)));

    [Theory]
    [InlineData("2026-01-08", "New year")]
    [InlineData("2026-01-09", "Autumn")]
    [InlineData("2026-12-19", "Autumn")]
    public void A_look_may_last_into_the_next_year(string date, string expected)
    {
        // Twenty days from 20 December are 12 in the old year and 8 in the new one, so 8 January
        // is the last. Outside that span no template applies and the name falls back to Autumn.
        Template newYear = new() { startMonth = 12, startDay = 20, name = "New year", length = 20 };
        Assert.Equal(expected, new CalendarConfig { templates = [newYear] }.GetTemplateName(Day(date)));
    }

    /// <summary>
    /// Day -1 is the last day of the month: 30 April, 28 February 2026 and 29 February 2028 give
    /// the special 15 in place of the regular 2, not 17 for both. May has its own list, which
    /// replaces the default month entirely, so 1 May gives 1 and 2 May nothing.
    /// </summary>
    [Theory]
    [InlineData("2026-04-30", 15, true)]
    [InlineData("2026-04-29", 2, false)]
    [InlineData("2028-02-29", 15, true)]
    [InlineData("2026-02-28", 15, true)]
    [InlineData("2026-05-01", 1, false)]
    [InlineData("2026-05-02", 0, false)]
    public void A_day_counts_from_either_end_of_its_month_and_a_special_one_comes_first(string date, int diamonds, bool isSpecial)
    {
        var config = new CalendarConfig
        {
            defaultMonth = new() { rewards = [.. Enumerable.Range(1, 31).Select(day => Gift(day, 2))], specialRewards = [Gift(-1, 15)] },
            months = [new() { month = 5, rewards = [Gift(1, 1)] }],
        };
        Assert.Equal((diamonds, isSpecial), (config.GetReward(Day(date)).Sum(item => item.amount), config.IsSpecial(Day(date))));
    }

    /// <summary>
    /// In the first three rows no usable default month remains, so no gift comes out. In the last
    /// one only the entry for May is faulty: it is reported and dropped, and 1 May falls back to
    /// the default gift of 2.
    /// </summary>
    [Theory]
    [InlineData("""{ "templates": [] }""", "", "calendar")]
    [InlineData("""{ "defaultMonth": { "rewards": [] } }""", "", "calendar.defaultMonth")]
    [InlineData("""{ "defaultMonth": { "rewards": [{ "day": 1, "items": [{ "type": 0, "amount": -5 }] }] } }""", "",
        "calendar.defaultMonth.rewards[0]")]
    [InlineData("""{ "defaultMonth": { "rewards": [{ "day": 1, "items": [{ "type": 0, "amount": 2 }] }] }, "months": [{ "month": 5 }] }""",
        "2", "calendar.months[0]")]
    public void Without_gifts_there_is_no_calendar_and_the_operator_hears_why(string settings, string gifts, string slips)
    {
        List<string> told = [];
        var config = new RecordCheck(told.Add).Read<CalendarConfig>(settings, "calendar");
        Assert.Equal(gifts, string.Join(",", config?.GetReward(Day("2026-05-01")).Select(item => item.amount) ?? []));
        // Keeps the part before the first colon, which is the path of the record, so the wording
        // of a complaint can change without breaking the test.
        Assert.Equal(slips, string.Join(", ", told.Select(slip => slip[..slip.IndexOf(':')])));
    }

    [Fact]
    public void The_operator_hears_once_of_a_day_without_a_gift()
    {
        // Builds all 31 days and leaves the items of day 30 empty. The expected single message
        // names that day, so a gap is reported once for the month and not again for the empty
        // entry itself.
        var month = string.Join(", ", Enumerable.Range(1, 31).Select(day =>
            $$"""{ "day": {{day}}, "items": [{{(day == 30 ? "" : """{ "type": 0, "amount": 2 }""")}}] }"""));
        List<string> told = [];
        new RecordCheck(told.Add).CheckAll($$"""{ "defaultMonth": { "rewards": [{{month}}] } }""", "calendar", typeof(CalendarConfig));
        Assert.Equal(["calendar.defaultMonth: players get nothing on these days: 30 (rewards)"], told);
    }

    private static DayReward Gift(int day, int diamonds) => new() { day = day, items = [new(PurchaseItemVO.Type.Diamonds, diamonds)] };

    /// <summary>
    /// The invariant culture keeps the dates readable in the same way on any machine.
    /// </summary>
    private static DateTime Day(string date) => DateTime.Parse(date, CultureInfo.InvariantCulture);
}
