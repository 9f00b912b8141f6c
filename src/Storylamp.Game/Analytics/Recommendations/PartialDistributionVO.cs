using Storylamp.Engine.Records;

namespace Storylamp.Game.Analytics;

public sealed class PartialDistributionVO : IRecordHooks
{
    /// <summary>A number from 0 to 1 for each key, drawn once.</summary>
    [NotInRecord, SaveStateProperty]
    public Dictionary<string, float> partialDistributionData = [];

    // In the file, the map is two lists.
    [RecordField]
    private string[] Keys = [];

    [RecordField]
    private float[] Values = [];

    public void BeforeWriting()
    {
        Keys = [.. partialDistributionData.Keys];
        Values = [.. partialDistributionData.Values];
    }

    public void AfterReading() =>
        partialDistributionData = Keys.Zip(Values).ToDictionary(pair => pair.First, pair => pair.Second);
}
