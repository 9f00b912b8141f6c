using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The picture of a cover; until it is there, plain paper and a spinner.</summary>
public sealed partial class CoverPicture : UserControl
{
    public const double FadeTime = 0.3;

    private Sprite? _wanted;

    public CoverPicture() => InitializeComponent();

    /// <summary>A picture that goes to the edges of the screen has no round corners.</summary>
    public bool IsFlat
    {
        get => !Edge.IsVisible;
        set
        {
            Edge.IsVisible = !value;
            Frame.CornerRadius = value ? default : Edge.CornerRadius;
        }
    }

    public Sprite? Shown => Picture.IsVisible ? Picture.Source as Sprite : null;

    /// <summary>Shows a picture; one that is still packed appears as soon as it is unpacked.</summary>
    /// <param name="picture">Null when it is not loaded yet.</param>
    /// <param name="withAnimation">Whether a picture that follows the plain paper fades in.</param>
    public void Show(Sprite? picture, bool withAnimation)
    {
        _wanted = picture;
        if (picture is not { IsDecoded: false })
        {
            Reveal(picture, withAnimation);
            return;
        }
        Reveal(null, withAnimation: false);
        if (GameView.GetFacade(this)?.host.Loop is { } loop)
            loop.Start(() => Unpack(picture, loop));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        if (_wanted is { IsDecoded: false } packed)
            Show(packed, withAnimation: true);
    }

    private async Task Unpack(Sprite picture, FrameLoop loop)
    {
        await loop.Outside(() =>
        {
            picture.Decode();
            return Task.CompletedTask;
        });
        if (_wanted == picture)
            Reveal(picture, withAnimation: true);
    }

    private void Reveal(Sprite? picture, bool withAnimation)
    {
        var fades = withAnimation && picture != null && !Picture.IsVisible && Motion.GetTweens(this) != null;
        Motion.GetTweens(this)?.Kill(Picture);
        Picture.Source = picture;
        Picture.IsVisible = picture != null;
        Picture.Opacity = 1;
        Spinner.IsVisible = picture == null;
        Placeholder.IsVisible = picture == null || fades;
        if (!fades)
            return;
        Picture.Opacity = 0;
        // The game stands still while an advertisement shows its cover.
        this.Tweens().FadeTo(Picture, 1, FadeTime).Unscaled().OnComplete(() => Placeholder.IsVisible = false);
    }
}
