/*
 * Lets a developer switch the conversion packs off, on, or on with short times, by giving a value
 * for their remote config.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class ConversionPromoLaunchRow() : LaunchRow(
    "Conversion Packs", "conversion_packs_promo_config",
    "For players who have read a chapter, paid nothing, and are done with the starter pack. Short ones last minutes.",
    ("Disabled", ""), ("Short", MakeShortPacks()), ("Enabled", OfferSamples.ConversionPacks))
{
    private static ConversionPromoConfig MakeShortPacks()
    {
        var promotion = OfferSamples.ConversionPacks;
        // A pack of 24 hours then lasts 0.1 hours, which is six minutes.
        promotion.packs.ForEach(pack => pack.durationHrs /= 240);
        return promotion;
    }
}
