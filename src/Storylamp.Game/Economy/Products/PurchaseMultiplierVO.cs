using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

public sealed class PurchaseMultiplierVO
{
    public int currentMultiplier = 1;

    [RecordField]
    private long _multiplierActivatedTicks;

    public DateTime multiplierActivated
    {
        get => _multiplierActivatedTicks.ToUtcDate();
        set => _multiplierActivatedTicks = value.Ticks;
    }
}
