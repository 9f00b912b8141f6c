namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What stands in the window and on the card of a conversion pack.</summary>
internal static class ConversionPackPage
{
    public static OfferPage Of(ConversionPackVO pack, Func<string?, string> priceOf) =>
        new("#conversion_pack_title", "#conversion_pack_text", pack.contents, priceOf(pack.sku)) { Badge = pack.GetBonusText() };
}
