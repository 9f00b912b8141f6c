using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Keeps another app's card in the shop while there is a link for the player's language.</summary>
[DontGenerateFacadeExtension]
public sealed class UICrossPromoShopPanelMediator : UIShopCarouselOfferMediator<UICrossPromoShopPanel>
{
    private readonly CrossPromoProxy _promotion;

    public UICrossPromoShopPanelMediator(UICrossPromoShopPanel panel, CrossPromoProxy promotion, IFacade facade)
        : base(panel, NameFor(promotion.App), facade)
    {
        _promotion = promotion;
        panel.openButton.Click += (_, _) => promotion.OpenUrl();
        On(IShopWindow.StoreOpened, UpdateVisibility);
    }

    public override int priority => UIShopCarouselPriorities.QuorvanePromo;

    public static string NameFor(CrossPromoApp app) => $"{app.Name}_shop_panel";

    public override void OnRegister() => UpdateVisibility();

    /// <remarks>Nothing is for sale here.</remarks>
    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;

    public override void OnShopShown()
    {
    }

    private void UpdateVisibility()
    {
        SetAdded(_promotion.configIsCorrect && _promotion.ConfigContainsCurrentLanguage());
        // Only in the shop does it find its picture.
        _ui.Fill(_promotion.App);
    }
}
