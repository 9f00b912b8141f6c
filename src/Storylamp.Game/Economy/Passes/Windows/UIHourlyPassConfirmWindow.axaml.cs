using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIHourlyPassConfirmWindow")]
public sealed partial class UIHourlyPassConfirmWindow : UIWindow
{
    public UIHourlyPassConfirmWindow() => InitializeComponent();

    /// <summary>Who has declined the offer with a key does not go round in circles with it.</summary>
    public override Button? mainButton => RejectButton;

    public override bool isForGood => true;

    public override IMediator GetMediator(IFacade facade) => new UIHourlyPassConfirmWindowMediator(this, facade);
}
