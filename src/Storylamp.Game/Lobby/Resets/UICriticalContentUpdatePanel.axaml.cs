/*
 * Ties the panel to a new CriticalUpdateUIMediator, which sets its message and handles its store
 * button.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

[WindowTemplate("UICriticalContentUpdatePanel")]
public sealed partial class UICriticalContentUpdatePanel : UIWindow
{
    public UICriticalContentUpdatePanel() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new CriticalUpdateUIMediator(this, facade);
}
