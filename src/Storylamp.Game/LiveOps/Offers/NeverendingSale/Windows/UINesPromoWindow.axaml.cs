/*
 * Builds a fan of three cards over an open envelope and animates it at each opening. The Cards
 * table holds the look and resting pose of each card; the constructor creates the controls in
 * table order, and Open relies on that order to pair the children of Fan with their rows.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A full page: cards spring out of the envelope and sway.</summary>
[WindowTemplate("UINesPromoWindow")]
public sealed partial class UINesPromoWindow : UIWindow
{
    /// <summary>
    /// Later children are drawn over earlier ones, so the middle card comes last to lie on top of
    /// its neighbours.
    /// </summary>
    private static readonly (OfferPalette Palette, string Picture, double X, double Y, double Angle)[] Cards =
    [
        (OfferPalette.Violet, "KeyPicture", 130, 270, -17),
        (OfferPalette.Rose, "OutfitTicketPicture", 590, 270, 17),
        (OfferPalette.Lagoon, "DiamondPicture", 360, 180, 0),
    ];

    public UINesPromoWindow()
    {
        InitializeComponent();
        Pose.Of(Envelope.ClosedFlap).ScaleY = 0;
        foreach (var (palette, picture, x, _, _) in Cards)
            Fan.Children.Add(MakeCard(palette, picture, x));
    }

    public override IMediator GetMediator(IFacade facade) => new UINesPromoWindowMediator(this, facade);

    public void Open()
    {
        var tweens = this.Tweens();
        Stars.Play();
        for (var i = 0; i < Cards.Length; i++)
        {
            var (card, (_, _, _, y, angle)) = (Fan.Children[i], Cards[i]);
            // Ends the sway of an earlier opening before the card returns to its start, low down
            // and upright.
            tweens.Kill(card);
            (Pose.Of(card).Y, Pose.Of(card).Angle) = (700, 0);
            // The cards start one after another, at 0.2, 0.32 and 0.44 seconds.
            tweens.TurnTo(card, angle, 0.7).Ease(Ease.OutBack).After(0.2 + 0.12 * i);
            // After its rise a card sways without end, the middle one between 180 and 162.
            tweens.MoveYTo(card, y, 0.7).Ease(Ease.OutBack).After(0.2 + 0.12 * i).OnComplete(
                () => tweens.MoveYTo(card, y - 18, 1.7).Ease(Ease.InOutSine).Yoyo(-1));
        }
    }

    private static Border MakeCard(OfferPalette palette, string picture, double x)
    {
        var image = new Image { Width = 190, Height = 190 };
        image[!Image.SourceProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension(picture);
        var card = new Border { Width = 360, Height = 500, Child = image, Classes = { "card" } };
        palette.Dress(card);
        // Dress has to run first, since the brush is read from the card's own resources.
        card.Background = (IBrush)card.Resources["OfferFace"]!;
        Canvas.SetLeft(card, x);
        return card;
    }
}
