/*
 * Draws a shop card from a CrossPromoApp; the mediator fills it and handles clicks on the button.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Another app's card in the shop.</summary>
public sealed partial class UICrossPromoShopPanel : UserControl
{
    public UICrossPromoShopPanel() => InitializeComponent();

    public Button openButton => OpenButton;

    public void Fill(CrossPromoApp app)
    {
        app.Palette.Dress(this);
        // The id is built from the app's name, since one panel class serves different apps.
        ButtonId.SetId(this, $"{app.Name}_card");
        // A missing resource gives null here, so the card has no picture rather than failing.
        Picture.Source = this.FindResource(app.Picture) as IImage;
        Localized.SetKey(Heading, app.TitleKey);
    }
}
