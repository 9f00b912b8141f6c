using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A window of the novel festival that says something and sells nothing.</summary>
public abstract partial class NovelWindow : UIWindow
{
    /// <param name="id">Its name for logs and tests.</param>
    /// <param name="buttonKey">What stands on its button.</param>
    /// <param name="canBeLeft">Whether there is a choice besides that button.</param>
    protected NovelWindow(string id, string buttonKey, bool canBeLeft)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
        OfferPalette.Midnight.Dress(this);
        Localized.SetKey(MainButton, buttonKey);
        CloseButton.IsVisible = canBeLeft;
    }

    /// <summary>Shows these in place of the festival's picture; none leaves it.</summary>
    public void ShowCovers(IReadOnlyList<Sprite> covers)
    {
        Covers.Children.Clear();
        foreach (var cover in covers)
        {
            Covers.Children.Add(new Border
            {
                Width = 240, Height = 400, CornerRadius = new CornerRadius(28), ClipToBounds = true,
                Child = new Image { Source = cover, Stretch = Stretch.UniformToFill },
            });
        }
        Covers.IsVisible = covers.Count > 0;
        Picture.IsVisible = covers.Count == 0;
    }

    public void ShowTexts(string headingKey, string textKey, IFacade facade)
    {
        Heading.SetText(headingKey.ToLocalized(facade));
        Text.SetText(textKey.ToLocalized(facade));
    }

    public void ShowTimer(string text)
    {
        Timer.SetText(text);
        Timer.IsVisible = true;
    }
}
