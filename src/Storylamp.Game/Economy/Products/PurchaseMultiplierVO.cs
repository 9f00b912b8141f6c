/*
 * Holds a player's pack multiplier and the time it was set, and serves both as the saved record
 * and as the payload of the operator's broadcast.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

[Broadcast("purchase_amount_multiplier", isPersonal: true)]
public sealed class PurchaseMultiplierVO : ICheckedRecord
{
    public int currentMultiplier = 1;

    [RecordField]
    private long _multiplierActivatedTicks;

    /// <summary>More than that would not fit into a wallet.</summary>
    private const int MaxMultiplier = 100;

    public DateTime multiplierActivated
    {
        get => _multiplierActivatedTicks.ToUtcDate();
        // Ticks carry no time zone, so the value must already be in UTC.
        set => _multiplierActivatedTicks = value.Ticks;
    }

    public IEnumerable<string?> FindSlips() => [FindSlip(currentMultiplier)];

    /// <summary>
    /// Both 1 and 100 pass, while 0 and 101 give a slip.
    /// </summary>
    public static string? FindSlip(int multiplier) =>
        Slip.If(multiplier is < 1 or > MaxMultiplier, $"a pack cannot hold {multiplier} times as much");
}
