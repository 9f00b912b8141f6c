/*
 * Feeds hand-written JSON to a RecordCheck and gathers the slips that it passes to its callback.
 * Records add rules of their own through ICheckedRecord. The theories follow what a mistake costs,
 * be it a number beyond belief, a broken rule or a value of the wrong kind: one line for the
 * mistake itself, and none for a rule further up that breaks because its entry is left out.
 */
using Storylamp.Engine.Records;

namespace Storylamp.Engine.Tests.Records;

public sealed class RecordCheckTests
{
    /// <summary>
    /// A million passes and two million does not. The name in brackets is that of the field itself,
    /// also when it sits in a nested record.
    /// </summary>
    [Theory]
    [InlineData("""{ "count": 1000000, "parts": [{ "share": -0.5 }] }""", "")]
    [InlineData("""{ "count": 2000000 }""", "offer: 2000000 cannot be meant (count)")]
    [InlineData("""{ "days": [1, -1e9] }""", "offer: -1000000000 cannot be meant (days)")]
    [InlineData("""{ "part": { "share": 1e12 } }""", "offer: 1000000000000 cannot be meant (share)")]
    public void A_number_with_some_zeros_too_many_is_told_whatever_it_is_for(string json, string expected)
    {
        var slips = new List<string>();
        var record = new RecordCheck(slips.Add).Read<HandWritten>(json, "offer");
        Assert.Equal(expected, string.Join('\n', slips));
        Assert.Equal(expected.Length == 0, record != null);
    }

    /// <summary>
    /// A week wants 2 gifts. In the second case leaving out the 0 makes it 1, yet that brings no
    /// second line. With four entries the week is wrong with or without the 0, and the line gives
    /// the number as written, 4.
    /// </summary>
    [Theory]
    [InlineData("[1, 2]", "")]
    [InlineData("[1, 0]", "week.gifts[1]: 0 is no gift")]
    [InlineData("[1]", "week: 1 of 2 gifts")]
    [InlineData("[1, 0, 3, 4]", "week.gifts[1]: 0 is no gift|week: 4 of 2 gifts")]
    [InlineData("[1, -2]", "week.gifts[1]: -2 is less than nothing (amount)")]
    public void One_slip_is_one_line_though_its_entry_is_missing_then(string gifts, string expected)
    {
        var slips = new List<string>();
        // Turns [1, 0] into a list of records with an amount each.
        var json = $$"""{ "gifts": {{gifts.Replace("[", "[{ \"amount\": ").Replace(",", " }, { \"amount\": ").Replace("]", " }]")}} }""";
        new RecordCheck(slips.Add).CheckAll(json, "week", typeof(Week));
        Assert.Equal(expected, string.Join('|', slips));
    }

    /// <summary>
    /// The last column counts the gifts that survive, null meaning that Read gave no record. In the
    /// first case one of three goes and 2 stay; in the fifth one of two goes, and the week that is
    /// then too short goes with it, without a line of its own. Places keep the index from the text:
    /// the third case tells gifts[2] although an entry before it is gone.
    /// </summary>
    [Theory]
    [InlineData("""{ "weeks": [{ "gifts": [{ "amount": 1 }, { "amount": "5,0" }, { "amount": 3 }] }] }""", "year.weeks[0].gifts[1].amount", 2)]
    [InlineData("""{ "weeks": [{ "gifts": [{ "amount": 1 }, { "amount": [] }, { "amount": "3" }, { "amount": 4 }] }] }""", "year.weeks[0].gifts[1].amount|year.weeks[0].gifts[2].amount", 2)]
    [InlineData("""{ "weeks": [{ "gifts": [{ "amount": "5,0" }, { "amount": 1 }, { "amount": 0 }, { "amount": 3 }] }] }""", "year.weeks[0].gifts[0].amount|year.weeks[0].gifts[2]", 2)]
    [InlineData("""{ "weeks": [{ "gifts": {} }, { "gifts": [{ "amount": 1 }, { "amount": 2 }] }] }""", "year.weeks[0].gifts", 2)]
    [InlineData("""{ "weeks": [{ "gifts": [{ "amount": "1" }, { "amount": 2 }] }] }""", "year.weeks[0].gifts[0].amount", 0)]
    [InlineData("""{ "weeks": [{ "gifts": [], "gifts": [{ "amount": "1" }, { "amount": 2 }, { "amount": 3 }] }] }""", "year.weeks[0].gifts[0].amount", null)]
    [InlineData("""{ "weeks": [{ "gifts": [{ "amount": 1 }, { "amount": 2 } }] }""", "year.weeks[0].gifts[2]", null)]
    [InlineData("""{ "weeks": 5 }""", "year.weeks", null)]
    public void What_is_of_a_wrong_kind_costs_only_its_own_entry(string json, string places, int? giftsLeft)
    {
        var slips = new List<string>();
        var year = new RecordCheck(slips.Add).Read<Year>(json, "year");
        // A slip begins with its place, up to the first colon and space; the wording after it is
        // left unchecked here.
        Assert.Equal(places, string.Join('|', slips.Select(slip => slip.Split(": ")[0])));
        Assert.Equal(giftsLeft, year?.weeks.Sum(week => week.gifts.Length));
    }

    public sealed class Year
    {
        public Week[] weeks = [];
    }

    public sealed class Week : ICheckedRecord
    {
        public Gift[] gifts = [];

        /// <summary>
        /// A null entry stands for a rule that is kept.
        /// </summary>
        public IEnumerable<string?> FindSlips() => [gifts.Length == 2 ? null : $"{gifts.Length} of 2 gifts"];
    }

    public sealed class Gift : ICheckedRecord
    {
        public int amount;

        public IEnumerable<string?> FindSlips() => [amount == 0 ? "0 is no gift" : null];
    }

    public sealed class HandWritten
    {
        public int count;
        public double[] days = [];
        public Part part = new();
        public Part[] parts = [];
    }

    public sealed class Part
    {
        public double share;
    }
}
