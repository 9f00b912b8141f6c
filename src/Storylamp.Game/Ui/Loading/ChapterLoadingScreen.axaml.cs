using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>Covers the stage while a chapter loads, with the cover of its book.</summary>
[WindowTemplate("UIChapterLoadingScreen")]
public sealed partial class ChapterLoadingScreen : UILoadingWindow
{
    private const double SecondsInTheDark = 0.4;
    private const double FadeDuration = 0.3;

    public ChapterLoadingScreen() => InitializeComponent();

    public IImage? cover => Cover.Source;

    protected override LoadingBar foot => Foot;

    public override IMediator GetMediator(IFacade facade) => new ChapterLoadingScreenMediator(this, facade);

    /// <summary>Is dark at first: most chapters are there before a picture could be more than a flash.</summary>
    public void BeginDark()
    {
        var tweens = this.Tweens();
        tweens.Kill(Contents);
        Contents.Opacity = 0;
        tweens.FadeTo(Contents, 1, FadeDuration).Unscaled().After(SecondsInTheDark);
    }

    public void ApplyCover(IImage? picture)
    {
        Cover.Source = picture;
        Cover.IsVisible = CoverShading.IsVisible = picture != null;
        Lamp.IsVisible = picture == null;
    }
}
