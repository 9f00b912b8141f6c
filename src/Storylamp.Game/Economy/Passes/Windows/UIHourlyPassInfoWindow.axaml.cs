/*
 * Ties the hour pass offer to its mediator and names the reject button as the way out.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIHourlyPassInfoWindow")]
public sealed partial class UIHourlyPassInfoWindow : UIWindow
{
    public UIHourlyPassInfoWindow() => InitializeComponent();

    public override Button? wayOut => RejectButton;

    public override IMediator GetMediator(IFacade facade) => new UIHourlyPassInfoWindowMediator(this, facade);
}
