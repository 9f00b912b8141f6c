/*
 * Puts the day's videos into the shop as an offer. Registering it also registers a
 * WatchAdsPanelMediator on the same panel, which fills it and handles its button; removing it
 * takes that one away too.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.Ads;

/// <summary>The day's videos in the shop.</summary>
public sealed class UIShopAdsOfferMediator(IFacade facade)
    : UIShopGiftOfferMediator<ShopAdsViewPanelV2>(new ShopAdsViewPanelV2(), Name, facade)
{
    public const string Name = "UIShopAdsOfferMediator";

    /// <summary>
    /// Differs from Name, since both mediators are registered with the same facade.
    /// </summary>
    private const string PanelName = "ShopWatchAdsPanelMediator";

    public override int priority => 0;

    public override void OnRegister()
    {
        facade.RegisterMediator(new WatchAdsPanelMediator(PanelName, _ui, facade));
        Add();
    }

    public override void OnRemove()
    {
        facade.RemoveMediator(PanelName);
        base.OnRemove();
    }

    /// <summary>Nothing is sold here.</summary>
    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;
}
