/*
 * Holds the free and paid wheels and the hours between free spins, and checks them in three ways:
 * slips, overpricing and doubts. A null entry means that check found nothing.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

[OperatorValue("wheel_of_fortune_config", "Wheel of Fortune", "From the second start on.")]
public sealed class WofConfig : ISoldRecord
{
    public WofWheel[] freeWheels = [];
    public WofWheel[] paidWheels = [];
    public float freeWheelTimeoutHours = 24;

    /// <summary>Both kinds of wheel must be there, and each must pay what it shows.</summary>
    public IEnumerable<string?> FindSlips() =>
    [
        Slip.OfHours(freeWheelTimeoutHours),
        Slip.If(freeWheels.Length == 0 || paidWheels.Length == 0, "there must be a free wheel and a paid one (freeWheels, paidWheels)"),
        Slip.If(!freeWheels.Concat(paidWheels).All(wheel => wheel.IsUsable()), $"each wheel needs {WofWheel.Slots} sectors with diamonds or keys (sectors)"),
        .. paidWheels.Select(wheel => Slip.OfProduct(wheel.spinProductId)),
    ];

    /// <summary>
    /// Worth is weighed with the odds of the first spin only. The first paid wheel that is too
    /// generous is reported.
    /// </summary>
    public string? FindOverprice() =>
        paidWheels.Select(wheel => Slip.OfWorth(wheel.GetWorth(), nameof(wheel.spinProductId))).FirstOrDefault(slip => slip != null);

    /// <summary>
    /// Order matters because the first wheel whose levelsUpTo reaches the player's chapters is
    /// taken: with 10, 30, 20, a player at 15 gets the 30, and one at 35 gets the last, the 20.
    /// </summary>
    public IEnumerable<string?> FindDoubts() =>
    [
        Slip.OfWait(freeWheelTimeoutHours, usual: 24),
        Slip.OfOrder(freeWheels.Select(wheel => wheel.levelsUpTo), name: nameof(freeWheels)),
        Slip.OfOrder(paidWheels.Select(wheel => wheel.levelsUpTo), name: nameof(paidWheels)),
    ];
}
