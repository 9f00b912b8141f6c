using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// The colours by which the player knows an offer again: in its window, its icon and its card in the shop. Those views ask
/// for them as the resources OfferFace and OfferLight.
/// </summary>
/// <param name="Top">Where its ground begins.</param>
/// <param name="Bottom">Where its ground ends.</param>
/// <param name="Light">What shines on it.</param>
public sealed record OfferPalette(string Top, string Bottom, string Light)
{
    public static OfferPalette Lantern { get; } = new("#9A4A3C", "#3A1B4A", "#FFC966");

    public static OfferPalette Violet { get; } = new("#6B49CC", "#2C1A5C", "#C9B6FF");

    public static OfferPalette Lagoon { get; } = new("#1F7F86", "#1B2A5C", "#8FF0DC");

    public static OfferPalette Rose { get; } = new("#B24673", "#42195A", "#FFB3C7");

    public static OfferPalette Midnight { get; } = new("#3558B0", "#1C1650", "#A9D0FF");

    public static OfferPalette Pine { get; } = new("#1E7A55", "#16314A", "#FFE0A0");

    public static OfferPalette Meadow { get; } = new("#5C9A4A", "#22405C", "#F6F0A0");

    /// <summary>Gives the view, and all that stands in it, these colours.</summary>
    public void Dress(Control view)
    {
        view.Resources["OfferFace"] = new LinearGradientBrush
        {
            StartPoint = new RelativePoint(0, 0, RelativeUnit.Relative),
            EndPoint = new RelativePoint(0.3, 1, RelativeUnit.Relative),
            GradientStops = { new GradientStop(Color.Parse(Top), 0), new GradientStop(Color.Parse(Bottom), 1) },
        };
        view.Resources["OfferLight"] = Color.Parse(Light);
    }
}
