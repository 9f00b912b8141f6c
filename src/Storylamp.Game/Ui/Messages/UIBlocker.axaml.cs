namespace Storylamp.Game.Ui;

/// <summary>Swallows all input while the player answers something outside the game.</summary>
[WindowTemplate("UIBlocker")]
public sealed partial class UIBlocker : UIWindow
{
    private UIBlockerMediator? _mediator;

    public UIBlocker() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => _mediator ??= new UIBlockerMediator(this, facade);
}
