using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>How another app of ours introduces itself.</summary>
/// <param name="Name">The beginning of its texts' keys.</param>
/// <param name="Picture">The theme's resource with its picture.</param>
/// <param name="Palette">Its colours.</param>
public sealed record CrossPromoApp(string Name, string Picture, OfferPalette Palette)
{
    public static CrossPromoApp Pelliwink { get; } = new("pelliwink", "PelliwinkPicture", OfferPalette.Lagoon);

    public static CrossPromoApp Quorvane { get; } = new("quorvane", "QuorvanePicture", OfferPalette.Midnight);

    public string TitleKey => $"#{Name}_promo_title";

    public string TextKey => $"#{Name}_promo_desc";
}
