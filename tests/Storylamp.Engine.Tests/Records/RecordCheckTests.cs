using Storylamp.Engine.Records;

namespace Storylamp.Engine.Tests.Records;

public sealed class RecordCheckTests
{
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
