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
        if (bank.IsActive)
        {
            await facade.LoadWindow("UIPiggyBankButton", UIPiggyBankButtonMediator.Name, isActive: true);
            await facade.LoadWindow("UIPiggyBankInfoWindow", UIPiggyBankInfoWindowMediator.Name);
        }
        if (bank.IsPiggyBankPurchased())
            facade.SendNotification(PiggyBankProxy.ShowFinalWindow);
        else if (bank.IsIntroductionDue())
            await Introduce();
        else if (bank.IsActive)
            bank.ShowPiggyBankCurrentMilestoneIfNeeded();
    }

    private Sync.PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    private async Task Introduce()
    {
        await facade.LoadWindow("UITutorialOverlay", TutorialOverlayMediator.Name);
        await facade.LoadWindow("UIPiggyBankPromoWindow", UIPiggyBankPromoWindowMediator.Name);
        await facade.host.Loop.NextFrame();
        facade.FindUIPiggyBankPromoWindowMediator()?.Show();
        Player.SetPromoWindowViewed(bank.GetPiggyBankId());
    }
}
