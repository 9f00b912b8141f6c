/*
 * Builds the page that the target bundle window and the shop card share, so that both show the
 * same name, price and bonus for a rung. It also writes their countdowns, in the longer localized
 * form above 100 hours.
 */
using Storylamp.Game.Localization;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What stands in the window and on the card of a rung.</summary>
internal static class TargetBundlePage
{
    /// <summary>
    /// The place in this list is the number of the rung, so reordering it renames the packs.
    /// </summary>
    private static readonly (string Name, OfferPalette Palette)[] Looks =
    [
        ("#pack_professional", OfferPalette.Lagoon), ("#pack_advanced", OfferPalette.Midnight), ("#pack_superior", OfferPalette.Violet),
        ("#pack_diamond", OfferPalette.Rose), ("#pack_luxury", OfferPalette.Lantern),
    ];

    public static OfferPage? Find(TargetBundlesProxy bundles, Func<string?, string> priceOf)
    {
        if (bundles.ActivePack is not { } pack)
            return null;
        // Rungs beyond the list take the last look: with five looks, rung 6 gets index 4. An
        // active pack implies that the number is not negative.
        var (name, palette) = Looks[Math.Min(bundles.proxyData.activeOffer, Looks.Length - 1)];
        return new OfferPage(name, "#target_bundle_text", pack.GetItems(), priceOf(pack.sku)) { Badge = OfferPage.PercentBadge(pack.bonus, "+"), Palette = palette };
    }

    /// <summary>Rungs may stand for weeks.</summary>
    public static string Write(TimeSpan left, IFacade facade) =>
        left.TotalHours > 100 ? left.ConvertToLocalizedTimerText(facade, minCounters: 1, maxCounters: 3) : left.ConvertToShortTimerText();
}
