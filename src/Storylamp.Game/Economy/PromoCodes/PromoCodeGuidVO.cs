using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>The id under which a code is redeemed, however often that is tried.</summary>
public sealed class PromoCodeGuidVO
{
    public string guid = "";

    [RecordField]
    private long _ticks;

    public DateTime created
    {
        get => _ticks.ToUtcDate();
        set => _ticks = value.Ticks;
    }
}
