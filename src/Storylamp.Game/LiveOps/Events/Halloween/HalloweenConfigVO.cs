using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

public sealed class HalloweenConfigVO : ICheckedRecord
{
    public float durationHours;
    public float couponDurationHours;
    public string couponSku = "";

    public IEnumerable<string?> FindSlips() => [Slip.OfProduct(couponSku), Slip.OfHours(durationHours), Slip.OfHours(couponDurationHours)];
}
