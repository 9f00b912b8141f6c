/*
 * Holds one promotion: the multiplier as shown, its whole-number factor and its end.
 */
namespace Storylamp.Game.Ads;

public sealed record OfferwallPromoVO(string multiplier, int factor, DateTime endDate);
