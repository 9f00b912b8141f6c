/*
 * Shows the windows of the neverending sale in the gallery. Each scene first runs Start, which
 * registers the shop and writes a running sale straight into the proxy's data, and then Open,
 * which loads one window and sends the notification that shows it. NextCard builds on Cards and
 * changes the same pack list that Start made.
 */
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class NeverendingSaleScenes
{
    public static async Task Announced(IFacade facade)
    {
        await Start(facade);
        await Open(facade, "UINesPromoWindow", UINesPromoWindowMediator.Name, UINesPromoWindowMediator.ShowWindow);
    }

    public static async Task Cards(IFacade facade)
    {
        await Start(facade);
        await Open(facade, "UINesMainWindow", UINesMainWindowMediator.Name, UINesMainWindowMediator.ShowWindow);
    }

    /// <summary>A card comes out of the envelope.</summary>
    public static async Task NextCard(IFacade facade)
    {
        await Cards(facade);
        var packs = facade.GetNeverendingSaleProxy().proxyData.currentNeverendingSalePacks!;
        // The first pack goes to the end before it leaves the front, so packs 0, 1, 2 become 1, 2,
        // 0 and the count stays the same.
        packs.Add(packs[0]);
        packs.RemoveAt(0);
        facade.SendNotification(UIPurchaseCompletedWindowNeverEndingSaleMediator.Closed, true);
        // The scene stops partway: after 1.35 seconds KillAll ends the tweens, which leaves the
        // card where it has got to.
        await facade.host.Loop.RealSeconds(1.35);
        facade.host.Tweens.KillAll();
    }

    public static async Task Info(IFacade facade)
    {
        await Start(facade);
        await Open(facade, "UINesInfoWindow", UINesInfoWindowMediator.Name, UINesInfoWindowMediator.ShowWindow);
    }

    public static async Task Over(IFacade facade)
    {
        await Start(facade);
        await Open(facade, "UINesCompletionWindow", UINesCompletionWindowMediator.Name, UINesCompletionWindowMediator.ShowWindow);
    }

    private static async Task Start(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        var sale = facade.GetNeverendingSaleProxy().proxyData;
        sale.neverendingSaleIsActive = true;
        sale.neverendingSaleBroadcastId = "gallery";
        sale.neverendingSaleConfig = OfferSamples.NeverendingSale;
        sale.startDate = facade.GetTimeServerProxy().GetUtcDateNow();
        // The spread builds a new list, so the reordering in NextCard leaves firstPacksPreset in
        // its own order. The packs themselves are shared with the sample.
        sale.currentNeverendingSalePacks = [.. OfferSamples.NeverendingSale.firstPacksPreset];
        for (var i = 0; i < sale.currentNeverendingSalePacks.Count; i++)
            sale.currentNeverendingSalePacks[i].imageId = i;
    }

    private static async Task Open(IFacade facade, string template, string mediator, string notification)
    {
        // The window must be registered before the notification goes out, or its mediator would
        // not be there to receive it.
        await facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
        facade.SendNotification(notification);
    }
}
