namespace Storylamp.Game.Ui;

/// <summary>Darkens the stage while something outside the game lies over it.</summary>
[WindowTemplate("UIBlackout")]
public sealed partial class UIBlackout : UIWindow
{
    private UIBlackoutMediator? _mediator;

    public UIBlackout() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => _mediator ??= new UIBlackoutMediator(this, facade);
}
