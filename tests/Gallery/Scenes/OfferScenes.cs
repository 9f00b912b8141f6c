using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class OfferScenes
{
    /// <summary>The icons of what runs, in their column.</summary>
    public static async Task Icons(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        await PreparedEconomy.AddShop(facade);
        await LoadPromotionsPanel(facade);
        await StartStarterPack(facade);
        facade.GetBookPassesStorageProxy().AddAndActivatePurchasedPass("ml1", BookPassStorageVO.Type.Day);
        facade.SendNotification(StarterPackMediator.ShowStarterPackIcon);
    }

    public static async Task StarterPack(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await StartStarterPack(facade);
        facade.SendNotification(StarterPackProxy.ShowStarterPackPromo);
    }

    private static async Task StartStarterPack(IFacade facade)
    {
        var pack = facade.GetStarterPackProxy().proxyData;
        pack.config = OfferSamples.StarterPack;
        pack.startDate = facade.GetTimeServerProxy().GetUtcDateNow();
        pack.status = StarterPackProxy.Status.Started;
        await Load(facade, "UIStarterPackPromoWindow", UIStarterPackPromoWindowMediator.Name);
        await Load(facade, "UIStarterPackButton", UIStarterPackButtonMediator.Name);
    }

    private static async Task LoadPromotionsPanel(IFacade facade)
    {
        await Load(facade, "UIActivePromotionsPanel", ActivePromotionsPanelMediator.NameOf(PromoPanelLayout.Main));
        facade.SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, LobbyWindowMediator.Name);
        facade.SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
    }

    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
