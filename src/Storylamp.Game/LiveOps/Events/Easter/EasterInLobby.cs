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
            facade.SendNotification(EasterOfferProxy.ShowEasterOfferWindow);
    }

    public async Task LoadWindows()
    {
        await Load("UIEasterOfferWindow", UIEasterOfferWindowMediator.Name);
        await Load("UIEasterQuickTimeEventButton", UIEasterQuickTimeEventButtonMediator.Name);
        await Load("UIEasterOfferPromoIcon", UIEasterOfferPromoIconMediator.Name);
    }

    private Task Load(string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.GetCommonCanvasMediator().uiRoot, isActive: false);
}
