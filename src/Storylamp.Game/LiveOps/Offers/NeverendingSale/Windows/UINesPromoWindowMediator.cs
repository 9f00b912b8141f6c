/*
 * Announces the sale on a full page and marks its broadcast as viewed. Show puts the window on the
 * stack, raises it and starts the animation; Close takes it off and hides it but keeps the
 * mediator. Unloading the lobby removes the mediator, and OnRemove then destroys the window.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Announces a sale, once for each.</summary>
public sealed class UINesPromoWindowMediator : UIWindowMediator
{
    public const string Name = "UINesPromoWindowMediator";
    public const string ShowWindow = "ShowUINesPromoWindowNotification";
    public const string Closed = "NeverendingSalePromoWindowClosed";

    private readonly UINesPromoWindow _window;

    public UINesPromoWindowMediator(UINesPromoWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.CloseButton.Click += (_, _) =>
        {
            // Sent only for a tap on this button; other calls of Close do not send it.
            SendNotification(Closed);
            Close();
        };
        On(ShowWindow, Show);
        On(UnloadLobbyCommand.UnloadLobby, () => facade.RemoveMediator(Name));
    }

    public override bool HasAnotherCloseButton() => true;

    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _window.IsVisible = false;
        SendNotification(OnFullScreenUIWindowHidden, this);
        onComplete?.Invoke();
    }

    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    public override void OnRemove()
    {
        // Needed when the mediator is removed while the window is open, as Close has not run then.
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _window.Destroy();
    }

    private void Show()
    {
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        // Marked on showing, so the page counts as seen however it is left. A broadcast id must
        // exist by now.
        facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed(facade.GetNeverendingSaleProxy().GetBroadcastId()!);
        _window.IsVisible = true;
        _window.PutOnTop();
        // Raised after the window, so that the menu stays above it.
        facade.GetTopMenuPanelMediator().PutOnTop();
        SendNotification(OnFullScreenUIWindowShown, this);
        _window.Open();
    }
}
