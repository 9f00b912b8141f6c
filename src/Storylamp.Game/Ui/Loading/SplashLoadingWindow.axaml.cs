namespace Storylamp.Game.Ui;

/// <summary>Covers the stage while the game starts or reloads.</summary>
[WindowTemplate("UISplashLoadingScreen")]
public sealed partial class SplashLoadingWindow : UILoadingWindow
{
    public SplashLoadingWindow() => InitializeComponent();

    protected override LoadingBar foot => Foot;

    public override IMediator GetMediator(IFacade facade) => new SplashLoadingWindowMediator(this, facade);
}
