/*
 * Carries the terms of a quiz broadcast, and has its product, both durations and the coupon's
 * price checked, the last against the highest discount that HalloweenProxy grants.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

[Broadcast("halloween")]
public sealed class HalloweenConfigVO : ISoldRecord
{
    public float durationHours;
    public float couponDurationHours;
    public string couponSku = "";

    public IEnumerable<string?> FindSlips() => [Slip.OfProduct(couponSku), Slip.OfHours(durationHours), Slip.OfHours(couponDurationHours)];

    public string? FindOverprice() => Slip.OfCoupon(couponSku, HalloweenProxy.MaxDiscount);
}
