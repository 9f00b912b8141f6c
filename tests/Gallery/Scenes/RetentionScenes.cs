using Storylamp.Game.Core;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>What the lobby has for players who stay, and for those who come back.</summary>
public static class RetentionScenes
{
    public static async Task SignInReward(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        facade.GetBindRewardProxy().proxyData.bindRewardWindowSeenTimes = 1;
        await Load(facade, "UISignInRewardWindow", UISignInRewardWindowMediator.Name);
        facade.GetUISignInRewardWindowMediator().Show();
    }

    public static async Task WelcomeBack(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        facade.GetWelcomeBackGiftProxy().proxyData.scheduledTiersDateTicks = [1];
        facade.GetWelcomeBackGiftProxy().proxyData.config = new WelcomeBackGiftProxy.Config
        {
            tiers = [new() { days = 7, outfitTickets = 1, haircutTickets = 1, keys = 2, diamonds = 25 }],
        };
        facade.GetWelcomeBackGiftProxy().RefreshCurrentRewards();
        await Load(facade, "UIWelcomeBackGiftWindow", UIWelcomeBackGiftWindowMediator.Name);
        facade.GetUIWelcomeBackGiftWindowMediator().Show();
    }

    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
