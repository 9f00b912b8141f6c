/*
 * Lays out the promo window that the apps share; subclasses add only a template name, an id and a
 * mediator.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Introduces another app.</summary>
public abstract partial class UICrossPromoWindow : UIWindow
{
    protected UICrossPromoWindow() => InitializeComponent();

    public Button confirmButton => ConfirmButton;

    public void Fill(CrossPromoApp app)
    {
        app.Palette.Dress(this);
        // The cast gives null when the resource is not found, and the window then shows without a
        // picture.
        Picture.Source = this.FindResource(app.Picture) as IImage;
        Localized.SetKey(Heading, app.TitleKey);
        Localized.SetKey(Text, app.TextKey);
    }
}
