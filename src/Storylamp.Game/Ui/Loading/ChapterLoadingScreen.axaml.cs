using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>Covers the stage while a chapter loads, with the cover of its book.</summary>
[WindowTemplate("UIChapterLoadingScreen")]
public sealed partial class ChapterLoadingScreen : UILoadingWindow
{
    public ChapterLoadingScreen() => InitializeComponent();

    public IImage? cover => Cover.Source;

    protected override LoadingBar foot => Foot;

    public override IMediator GetMediator(IFacade facade) => new ChapterLoadingScreenMediator(this, facade);

    public void ApplyCover(IImage? picture)
    {
        Cover.Source = picture;
        Cover.IsVisible = CoverShading.IsVisible = picture != null;
        Lamp.IsVisible = picture == null;
    }
}
