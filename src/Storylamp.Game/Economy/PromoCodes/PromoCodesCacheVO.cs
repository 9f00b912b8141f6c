using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

public sealed class PromoCodesCacheVO : IRecordHooks
{
    /// <summary>By the text of the code, in capital letters.</summary>
    [NotInRecord, SaveStateProperty]
    public Dictionary<string, PromoCodeGuidVO> cachedGuidsMap = [];

    // In the file, the map is two lists.
    [RecordField]
    private string[] Keys = [];

    [RecordField]
    private PromoCodeGuidVO[] Values = [];

    public void BeforeWriting()
    {
        Keys = [.. cachedGuidsMap.Keys];
        Values = [.. cachedGuidsMap.Values];
    }

    public void AfterReading() =>
        cachedGuidsMap = Keys.Zip(Values).ToDictionary(pair => pair.First, pair => pair.Second);
}
