/*
 * Opens the closing message of the sale on request and closes it in steps: off the stack, envelope
 * shrunk, Closed sent, then the base close. UINesMainWindowMediator closes itself on Closed.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Says that the time of the sale is over.</summary>
public sealed class UINesCompletionWindowMediator : ClosableWindowMediator<UINesCompletionWindow>
{
    public const string Name = "UINesCompletionWindowMediator";
    public const string ShowWindow = "ShowUINesCompletionWindowNotification";
    public const string Closed = "UINesCompletionWindowClosed";

    public UINesCompletionWindowMediator(UINesCompletionWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        On(ShowWindow, () => Show());
    }

    public override void Show(Action? onShown = null)
    {
        base.Show(onShown);
        window.Open();
    }

    public override void Close(Action? onComplete = null) => facade.host.Loop.Start(async () =>
    {
        // Done before the animation, so the stack no longer holds this window while it shrinks.
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        await window.Shrink();
        // Goes out before base.Close, so the main window reacts before this one has finished
        // closing.
        SendNotification(Closed);
        base.Close(onComplete);
    });
}
