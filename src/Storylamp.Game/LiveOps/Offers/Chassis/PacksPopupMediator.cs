using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Offers packs of the shop outside of it. A derived class fills the window and says how its packs differ.</summary>
public abstract class PacksPopupMediator : ClosableWindowMediator<PacksPopup>
{
    protected PacksPopupMediator(string name, PacksPopup window, IFacade facade)
        : base(name, window, facade)
    {
        window.Pressed += card => SendNotification(InitializePaymentCommand.Name, FindPack(card.bundleId));
    }

    /// <summary>Says who sells the pack.</summary>
    protected abstract void Sign(PurchaseExecutor pack);

    /// <summary>A pack as it is sold here; the shop's multiplier does not count.</summary>
    protected PurchaseExecutor? FindPack(string sku)
    {
        var pack = facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(sku, canUseMultiplier: false);
        if (pack != null)
            Sign(pack);
        return pack;
    }

    /// <summary>What stands on the pack's card.</summary>
    protected ShopCardState Describe(PurchaseExecutor pack) => new()
    {
        Amount = Math.Max(pack.diamonds, pack.keys),
        Kind = pack.keys > 0 ? PurchaseItemVO.Type.Keys : PurchaseItemVO.Type.Diamonds,
        Price = facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(pack.originalSku),
        HasPiggyBank = facade.GetPiggyBankProxy().PiggyBankPurchaseAvailable(pack.originalSku),
    };
}
