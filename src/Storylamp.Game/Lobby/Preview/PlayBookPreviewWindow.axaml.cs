/*
 * Lays out a book's preview as one scrolling page with two stops: the book itself, then more
 * books. Scrolling darkens the cover, and reaching a stop turns the arrow. The methods that fade
 * the cover, set the tags and reserve room for the description are there for the code that fills
 * the window.
 */
using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

[WindowTemplate("UIBookPreviewWindow")]
public partial class PlayBookPreviewWindow : UIWindow
{
    private const double CoverFadeTime = 0.25;
    private const double ArrowTurnTime = 0.2;
    private const double DarkestOverlay = 0.8;

    public PlayBookPreviewWindow()
    {
        InitializeComponent();
        Scroll.SetStops(BookBlock, MoreBooks);
        Scroll.ScrollChanged += (_, _) => FitToScroll();
        Scroll.StopChanged += () => this.Tweens().TurnTo(Arrow, Scroll.IsAtLastStop ? 180 : 0, ArrowTurnTime).Unscaled();
        ArrowButton.Click += (_, _) =>
        {
            Scroll.OnArrowButtonPressed();
            // Comes after the scroll call because TellStop reads which stop is current. Only the
            // arrow leads here, so scrolling by hand announces nothing.
            TellStop();
        };
    }

    public override IMediator GetMediator(IFacade facade) => new PlayBookPreviewWindowMediator(this, facade);

    /// <summary>Lets the cover that is shown now fade away over the one that comes next.</summary>
    public void FadeOutCover()
    {
        var tweens = this.Tweens();
        tweens.Kill(CoverFade);
        // Copies the cover still on show, so this must be called before the next one is set. With
        // no cover yet, the fading layer stays hidden.
        CoverFade.Source = Cover.Shown;
        CoverFade.IsVisible = CoverFade.Source != null;
        CoverFade.Opacity = 1;
        tweens.FadeTo(CoverFade, 0, CoverFadeTime).OnComplete(() => CoverFade.IsVisible = false);
    }

    public void SetTags(IEnumerable<string> tags)
    {
        Tags.Children.Clear();
        foreach (var tag in tags.Where(tag => tag.Length > 0))
        {
            var text = new TextBlock { Classes = { "small" } };
            text.SetText(tag);
            Tags.Children.Add(new Border { Classes = { "tag" }, Child = text });
        }
    }

    /// <summary>Gives the description the room of the longest of these, so that nothing jumps when another is shown.</summary>
    public void ReserveDescription(IEnumerable<string> descriptions)
    {
        // The room reserved earlier is dropped first, or it would count in the new measurement and
        // the height could never shrink.
        Description.MinHeight = 0;
        Description.SetText(descriptions.MaxBy(text => text.Length));
        Description.Measure(new Size(Stage.Units.Width - 2 * ((Thickness)this.FindResource("StageMargin")!).Left, double.PositiveInfinity));
        // DesiredSize includes the margin but MinHeight does not, so the top margin is taken off.
        // The longest text is still in the control afterwards; the caller has to set the one to
        // show.
        Description.MinHeight = Description.DesiredSize.Height - Description.Margin.Top;
    }

    /// <summary>Says what has come to sight: the other books, or this one again.</summary>
    private void TellStop()
    {
        foreach (var part in Scroll.IsAtLastStop ? SpokenParts.Of(MoreBooks) : [Title])
            part.AnnounceName();
    }

    private void FitToScroll()
    {
        // The book fills at least one whole screen, so the other books begin below its edge.
        BookBlock.MinHeight = Scroll.Viewport.Height;
        // With other books 399 high and an offset of 200, the opacity is 0.8 * 200 / 400 = 0.4.
        // The added 1 keeps the divisor above zero while they have no height.
        CoverOverlay.Opacity = Scroll.Viewport.Height > 0
            ? DarkestOverlay * Math.Clamp(Scroll.Offset.Y / (MoreBooks.Bounds.Height + 1), 0, 1)
            : 0;
    }
}
