using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIHourlyPassConfirmWindow")]
public sealed partial class UIHourlyPassConfirmWindow : UIWindow
{
    public UIHourlyPassConfirmWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIHourlyPassConfirmWindowMediator(this, facade);
}
