/*
 * Shows the consent, ad tracking, failure and store windows, with empty callbacks where a window
 * wants to report back.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class PlatformScenes
{
    public static async Task Agreement(IFacade facade)
    {
        var agreement = (GdprWindowMediator)await facade.LoadAndRegisterWindowIfNotPresent<GdprWindow>(
            "UIGdprWindow", GdprWindowMediator.Name, facade.host.Canvas, isActive: false);
        agreement.Show(() => { });
    }

    public static async Task Advertising(IFacade facade)
    {
        var words = (UIAdsTrackingPopupMediator)await facade.LoadAndRegisterWindowIfNotPresent<UIAdsTrackingPopup>(
            "UIAdsTrackingPopup", UIAdsTrackingPopupMediator.Name, facade.host.Canvas, isActive: false);
        words.Show();
    }

    public static void Failure(IFacade facade) => FailureScreen.Show(facade.host, () => { });

    /// <summary>
    /// The product is looked up by price, the one nearest to 5, so no sku has to be kept in step
    /// with the store here. The result of the purchase is not looked at.
    /// </summary>
    public static void Store(IFacade facade) =>
        SimulatedPlatform.Create(facade.host, isForPlayers: true).Bank.PurchaseProduct(StoreProducts.FindClosestPricePoint(5).sku, "");
}
