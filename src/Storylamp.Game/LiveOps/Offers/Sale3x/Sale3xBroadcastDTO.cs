using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class Sale3xBroadcastDTO : ICheckedRecord
{
    /// <summary>The name of a <see cref="Sale3xType"/>.</summary>
    public string? type;

    public IEnumerable<string?> FindSlips() => [Slip.If(Sale3xProxy.FindType(type) == null, $"there is no sale \"{type}\" (type)")];
}
