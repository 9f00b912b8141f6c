using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the egg hunt does when the lobby is shown: it begins, and then its window opens by itself once, or it goes on.</summary>
public sealed class EasterInLobby(EasterOfferProxy hunt, IFacade facade)
{
    public async Task Run()
    {
        var hasBegun = hunt.TryActivate();
        if (!hunt.IsActive)
            return;
        hunt.Eggs.Schedule();
        await LoadWindows();
        if (hasBegun)
            facade.GetAfterShowingStepsProxy().ShowInTurn(() => facade.SendNotification(EasterOfferProxy.ShowEasterOfferWindow));
    }

    public async Task LoadWindows()
    {
        await facade.LoadWindow("UIEasterOfferWindow", UIEasterOfferWindowMediator.Name);
        await facade.LoadWindow("UIEasterQuickTimeEventButton", UIEasterQuickTimeEventButtonMediator.Name);
        await facade.LoadWindow("UIEasterOfferPromoIcon", UIEasterOfferPromoIconMediator.Name);
    }
}
