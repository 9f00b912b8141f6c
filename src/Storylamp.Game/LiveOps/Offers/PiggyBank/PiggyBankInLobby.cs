/*
 * Prepares the windows of the bank while the lobby loads, and then puts one of them before the
 * player. PiggyBankProxy joins LoadWindows and Show to the steps of the lobby. Show only queues
 * ShowWhatIsDue, which asks the bank again when its turn comes.
 */
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What the lobby shows of the piggy bank: at first what it is, later what is due.</summary>
internal sealed class PiggyBankInLobby(PiggyBankProxy bank, IFacade facade)
{
    /// <summary>Loads the windows that pay. A bank that other offers suspend can still be collected.</summary>
    public async Task LoadWindows()
    {
        if (!bank.HasBank)
            return;
        await facade.LoadWindow("UIPiggyBankCheckpointWindow", UIPiggyBankCheckpointWindowMediator.Name);
        await facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            "UIPiggyBankFinalWindow", UIPiggyBankFinalWindowMediator.Name, facade.host.Canvas, isActive: false);
    }

    public async Task Show()
    {
        if (bank.IsActive && !bank.IsPiggyBankPurchased())
        {
            await facade.LoadWindow("UIPiggyBankButton", UIPiggyBankButtonMediator.Name, isActive: true);
            await facade.LoadWindow("UIPiggyBankInfoWindow", UIPiggyBankInfoWindowMediator.Name);
        }
        if (bank.IsIntroductionDue())
        {
            await facade.LoadWindow("UITutorialOverlay", TutorialOverlayMediator.Name);
            await facade.LoadWindow("UIPiggyBankPromoWindow", UIPiggyBankPromoWindowMediator.Name);
            await facade.host.Loop.NextFrame();
        }
        // An introduction is queued as not owed, everything else as owed.
        facade.GetAfterShowingStepsProxy().ShowInTurn(ShowWhatIsDue, isOwed: !bank.IsIntroductionDue());
    }

    private Sync.PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    private void ShowWhatIsDue()
    {
        // A bought bank comes first. It needs only HasBank, so it is offered for collection even
        // while another offer suspends the bank, when both branches below are false.
        if (bank.IsPiggyBankPurchased())
        {
            facade.SendNotification(PiggyBankProxy.ShowFinalWindow);
        }
        else if (bank.IsIntroductionDue())
        {
            facade.FindUIPiggyBankPromoWindowMediator()?.Show();
            // Stored under the id of this bank, so the next bank, with another id, is introduced
            // again.
            Player.SetPromoWindowViewed(bank.GetPiggyBankId());
        }
        else if (bank.IsActive)
        {
            bank.ShowPiggyBankCurrentMilestoneIfNeeded();
        }
    }
}
