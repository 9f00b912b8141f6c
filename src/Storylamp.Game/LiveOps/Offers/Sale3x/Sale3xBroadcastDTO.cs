/*
 * Carries a sale broadcast's payload and checks its type with Sale3xProxy.FindType, which ignores
 * case and finds nothing for null.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[Broadcast("sale_3x_offer")]
public sealed class Sale3xBroadcastDTO : ICheckedRecord
{
    /// <summary>The name of a <see cref="Sale3xType"/>.</summary>
    public string? type;

    public IEnumerable<string?> FindSlips() => [Slip.If(Sale3xProxy.FindType(type) == null, $"there is no sale \"{type}\" (type)")];
}
