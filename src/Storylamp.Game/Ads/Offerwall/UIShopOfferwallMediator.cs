/*
 * Places the offer wall in the shop and passes taps on its button to OfferwallMediator. Refresh
 * copies the wall's status and the promotion into the panel whenever the panel's presence calls
 * for it, each second for the countdown, and when the wall's availability changes.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Ads;

/// <summary>The offer wall's place in the shop.</summary>
public sealed class UIShopOfferwallMediator : UIShopGiftOfferMediator<UIShopOfferwallPanel>
{
    public const string Name = "UIShopOfferwallMediator";

    public UIShopOfferwallMediator(IFacade facade)
        : base(new UIShopOfferwallPanel(), Name, facade)
    {
        _ui.OpenButton.Click += (_, _) => facade.GetOfferwallMediator().ShowOfferwall();
        Presence.Watch(_ui, Refresh, () => { });
        OnAny(Refresh, TickerCommand.OneSecondHasPassed, OfferwallMediator.OfferwallAvailableStatusChanged);
    }

    public override int priority => 1;

    public override void OnRegister() => Add();

    /// <summary>Nothing is sold here.</summary>
    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;

    private void Refresh()
    {
        // The ticks go on while the panel is out of sight, so they end here without work.
        if (!_ui.IsEffectivelyVisible)
            return;
        var promo = facade.GetOfferwallPromoProxy();
        _ui.SetActive(facade.GetOfferwallMediator().DisplayButtonAsActive);
        _ui.ShowPromo(promo.IsPromoActive() ? promo.GetMultiplier() : null, promo.GetTimeLeft());
    }
}
