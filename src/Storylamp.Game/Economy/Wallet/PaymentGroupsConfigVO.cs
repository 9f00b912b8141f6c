using Storylamp.Engine.Records;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

/// <summary>Sorts players by the largest payment of a recent period.</summary>
[Broadcast("payment_groups_config")]
public sealed class PaymentGroupsConfigVO : ICheckedRecord
{
    /// <summary>The type of the broadcast that replaces <see cref="Default"/>.</summary>
    public const string BroadcastType = "payment_groups_config";

    public int updatePeriodDays;

    /// <summary>The largest payment of each group, in US dollars.</summary>
    public float[] paymentGroups = [];

    public static PaymentGroupsConfigVO Default => new()
    {
        updatePeriodDays = 30,
        paymentGroups = [0f, 1.99f, 4.99f, 9.99f, 19.99f, 49.99f, 99.99f, float.MaxValue],
    };

    public IEnumerable<string?> FindSlips() =>
    [
        Slip.OfDays(updatePeriodDays), Slip.If(paymentGroups is not [>= 0, ..], "the first group is of those who pay nothing (paymentGroups)"),
        Slip.OfOrder(paymentGroups, mayRepeat: true),
    ];
}
