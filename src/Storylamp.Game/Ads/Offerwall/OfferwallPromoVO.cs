namespace Storylamp.Game.Ads;

public sealed record OfferwallPromoVO(string multiplier, DateTime endDate);
