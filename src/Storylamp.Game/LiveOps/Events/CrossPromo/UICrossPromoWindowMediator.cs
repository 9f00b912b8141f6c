/*
 * Runs a promo window and reports what the player did with it. Each showing sends windowShown,
 * then linkOpened after the button or windowDeclined after a plain close; subclasses supply the
 * three names.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

public abstract class UICrossPromoWindowMediator : ClosableWindowMediator<UICrossPromoWindow>
{
    private bool _isConfirmed;

    protected UICrossPromoWindowMediator(string name, UICrossPromoWindow window, CrossPromoProxy promotion, IFacade facade)
        : base(name, window, facade)
    {
        window.Fill(promotion.App);
        window.confirmButton.Click += (_, _) =>
        {
            // Set before closing, because Close reads it to tell a confirmation from a refusal.
            _isConfirmed = true;
            promotion.OpenUrl();
            CloseBehindLink();
            SendNotification(linkOpened);
        };
    }

    protected abstract string windowShown { get; }

    protected abstract string linkOpened { get; }

    protected abstract string windowDeclined { get; }

    public override void Show(Action? onShown = null)
    {
        // The window can be shown again, and a confirmation from last time would hide a refusal
        // now.
        _isConfirmed = false;
        base.Show(onShown);
        SendNotification(windowShown);
    }

    public override void Close(Action? onComplete = null)
    {
        base.Close(onComplete);
        if (!_isConfirmed)
            SendNotification(windowDeclined);
    }

    protected virtual void CloseBehindLink() => Close();
}
