/*
 * Holds the view of the restart question and creates the UIBookResetWindowMediator that drives its
 * buttons and panels.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Two panels: what to restart, and whether one is sure.</summary>
[WindowTemplate("UIBookResetWindow")]
public sealed partial class UIBookResetWindow : UIWindow
{
    public UIBookResetWindow() => InitializeComponent();

    /// <summary>
    /// Follows the panel on screen: leaving the question means Cancel, which can lead back to the
    /// choice, while leaving the choice means Close.
    /// </summary>
    public override Button? wayOut => AcceptWindow.IsVisible ? CancelButton : CloseButton;

    public override IMediator GetMediator(IFacade facade) => new UIBookResetWindowMediator(this, facade);

    public void SetIcon(CustomMessageIcon icon) => AcceptIcon.Data = (Geometry?)this.FindResource(icon switch
    {
        CustomMessageIcon.Book => "BookIcon",
        CustomMessageIcon.Chapter => "RestartIcon",
        _ => "WarningIcon",
    });
}
