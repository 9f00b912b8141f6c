/*
 * Keeps the blackout on the closable window stack from Show until Close, so the two calls belong
 * in pairs.
 */
namespace Storylamp.Game.Ui;

public sealed class UIBlackoutMediator(UIBlackout window, IFacade facade) : UIWindowMediator(Name, facade)
{
    public const string Name = "UIBlackoutMediator";

    public void Show()
    {
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        window.IsVisible = true;
        window.PutOnTop();
    }

    /// <summary>
    /// Does not ask CanCloseNow, so a direct call lights the stage although "back" is refused.
    /// </summary>
    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        window.IsVisible = false;
        // Runs before Close returns, as nothing fades here.
        onComplete?.Invoke();
    }

    /// <summary>Only what darkened the stage lights it again, not the player's "back".</summary>
    public override bool CanCloseNow() => false;

    public override void OnRemove() => window.Destroy();
}
