using Avalonia.Controls;
using Storylamp.Game.Core;

namespace Storylamp.Game.Ads;

/// <summary>The way to the offer wall, and for how long it pays more.</summary>
public sealed partial class UIShopOfferwallPanel : UserControl
{
    private const double InactiveOpacity = 0.5;

    public UIShopOfferwallPanel() => InitializeComponent();

    public void SetActive(bool active)
    {
        OpenButton.IsEnabled = active;
        OpenButton.Opacity = active ? 1 : InactiveOpacity;
    }

    /// <param name="multiplier">Null when it pays as always.</param>
    /// <param name="timeLeft">Until then.</param>
    public void ShowPromo(string? multiplier, TimeSpan timeLeft)
    {
        Promo.IsVisible = multiplier != null;
        Multiplier.Text = multiplier;
        Timer.Text = timeLeft.ConvertToShortTimerText();
    }
}
