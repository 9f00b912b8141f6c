/*
 * Presents the piggy bank and, while its tutorial is not completed, leads the player to the lobby
 * icon when the window closes. Another offer that blocks the bank removes the window without that
 * hint.
 */
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Introduces a new piggy bank, and then points at its icon.</summary>
public sealed class UIPiggyBankPromoWindowMediator : ClosableWindowMediator<UIPiggyBankPromoWindow>
{
    public const string Name = "UIPiggyBankPromoWindowMediator";
    public const string Closed = "OnPiggyBankPromoWindowClosed";

    public UIPiggyBankPromoWindowMediator(UIPiggyBankPromoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        // Half full, the pig looks its best.
        window.Pig.ShowAmount(1, 2);
        On(PiggyBankProxy.BlockedByOtherOffer, () =>
        {
            facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
            facade.RemoveMediator(Name);
        });
    }

    public override void Close(Action? onComplete = null)
    {
        SendNotification(Closed);
        // Stays null when the tutorial is completed or the icon is not there; both cases skip the
        // hint.
        var icon = facade.GetPiggyBankProxy().IsTutorialCompleted() ? null : facade.FindUIPiggyBankButtonMediator();
        icon?.ShowAlone();
        base.Close(() =>
        {
            onComplete?.Invoke();
            // Sent only after the window has closed, so that it does not cover the icon.
            if (icon != null)
                SendNotification(TutorialOverlayMediator.ShowTutorialHint, icon.Icon);
            facade.RemoveMediator(Name);
        });
    }
}
