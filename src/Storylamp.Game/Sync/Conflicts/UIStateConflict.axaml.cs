/*
 * Sets two state panels side by side and gives their choose buttons distinct ids; the mediator
 * created here fills the panels and handles the clicks, and CancelButton serves as the way out.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>Shows two states of progress, of which the player chooses one.</summary>
[WindowTemplate("UIStateConflict")]
public sealed partial class UIStateConflict : UIWindow
{
    public UIStateConflict()
    {
        InitializeComponent();
        ButtonId.SetId(LocalState.chooseButton, "local");
        ButtonId.SetId(ServerState.chooseButton, "server");
    }

    public override Button? wayOut => CancelButton;

    public override IMediator GetMediator(IFacade facade) => new UIStateConflictMediator(this, facade);
}
