/*
 * Keeps the icon of one coupon in step with the sale and the coupon storage. The broadcast id is
 * part of the mediator's name, so the create command finds an existing icon and passes it the
 * current coupon through SetCoupon. Notifications refresh or remove the icon, a ticker watches for
 * the end of the offer, and IsShownOver decides which windows it appears over.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The icon of one coupon: in the lobby until it is redeemed, and in the previews of the books for which it matters.</summary>
[DontGenerateFacadeExtension]
public sealed class UISaleBookPriceCouponIconMediator : OfferButtonMediator
{
    private readonly UISaleBookPriceCouponIcon _icon;
    private SaleBookPriceCoupon _coupon;

    public UISaleBookPriceCouponIconMediator(SaleBookPriceCoupon coupon, UISaleBookPriceCouponIcon icon, IFacade facade)
        : base(GetFullName(coupon), icon, facade)
    {
        (_coupon, _icon) = (coupon, icon);
        promotion.windowFilterPredicate = IsShownOver;
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // Bought coupons have no end, so only the icon of the present offer asks for the
            // time-out.
            if (!_coupon.isBought && _coupon == Sale.coupon)
                Sale.TrySetSaleBookPriceTimedOut();
        });
        On<GenericCoupon>(CouponStorageProxy.CouponStorageCouponAdded, OnCouponChanged);
        On<GenericCoupon>(CouponStorageProxy.CouponStorageCouponActivated, OnCouponChanged);
        On<SaleBookPriceCoupon>(SaleBookPriceProxy.OnSaleBookPriceTimedOut, RemoveIfMine);
        On<SaleBookPriceCoupon>(SaleBookPriceProxy.OnSaleBookPriceFinished, RemoveIfMine);
        On(OpenBookPreviewCommand.Name, Show);
        On(UnloadLobbyCommand.UnloadLobby, () =>
        {
            // With a current chapter the icon outlives the lobby, so SetCoupon may later find an
            // outdated coupon in it.
            if (facade.FindCurrentChapterManifestProxy() == null)
                Remove();
        });
    }

    /// <summary>
    /// Either the storage holds the coupon, or it is the one on offer and can still be bought. An
    /// unbought coupon from an earlier offer fails both.
    /// </summary>
    protected override bool isActive =>
        facade.GetCouponStorageProxy().Holds(_coupon.broadcastId) || (_coupon.broadcastId == Sale.coupon?.broadcastId && Sale.IsCouponAvailableToBuy());

    /// <summary>
    /// An offer's start is counted back from its end: with 48 hours, an end on Wednesday at 20:00
    /// gives Monday at 20:00. Without a config nothing is taken off, and start and end are the
    /// same.
    /// </summary>
    protected override DateTime startDate => _coupon.isBought
        ? facade.GetTimeServerProxy().GetUtcDateNow()
        : Sale.proxyData.endDate.PlusHours(-Sale.proxyData.config?.durationHours ?? 0);

    protected override TimeSpan timeLeft => _coupon.isBought ? TimeSpan.Zero : Sale.GetTimeLeft();

    private SaleBookPriceProxy Sale => facade.GetSaleBookPriceProxy();

    /// <summary>
    /// Goes by the broadcast id, so that a copy parsed from a payload leads to the same icon.
    /// </summary>
    public static string GetFullName(SaleBookPriceCoupon coupon) => "UISaleBookPriceCouponIconMediator_" + coupon.broadcastId;

    public override void OnRegister()
    {
        base.OnRegister();
        Prepare();
        Show();
    }

    /// <summary>
    /// Takes the coupon as it is now. It may have been bought or used on another device while the player was in a chapter.
    /// </summary>
    public void SetCoupon(SaleBookPriceCoupon coupon)
    {
        // Each TryActivate sends held coupons again; this spares a reload of the window. A
        // purchase or redemption arrives through OnCouponChanged.
        if (coupon == _coupon)
            return;
        _coupon = coupon;
        Prepare();
        Show();
    }

    protected override void Open() => SendNotification(
        _coupon.isBought ? SaleBookPriceProxy.ShowSaleBookPriceInfo : SaleBookPriceProxy.ShowSaleBookPricePromo, _coupon);

    private void Prepare()
    {
        _icon.SetState(_coupon);
        // Loads ahead the window needed next: the info for a bought coupon, the purchase result
        // for one on offer. Its mediator is then there when it is called for.
        var (template, mediator) = _coupon.isBought
            ? ("UISaleBookPriceInfoWindow", UISaleBookPriceInfoWindowMediator.Name)
            : ("UIPurchaseCompletedWindowSaleBookPrice", UIPurchaseCompletedWindowSaleBookPriceMediator.Name);
        facade.host.Loop.Start(() => facade.LoadWindow(template, mediator));
    }

    private bool IsShownOver(string window)
    {
        var book = window == PlayBookPreviewWindowMediator.Name ? facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest?.GetFullId() : null;
        // The "or" belongs to the pattern, so the last condition holds for both windows: a
        // redeemed coupon shows neither in the lobby nor in a preview without a known book.
        if (book == null)
            return window is LobbyWindowMediator.Name or PlayBookPreviewWindowMediator.Name && !_coupon.IsRedeemed;
        var isCheaperAlready = facade.GetBookPassesStorageProxy().PassIsActiveFor(book) || facade.GetCouponStorageProxy().GetDiscountForBook(book) > 0;
        // A coupon redeemed for book A shows at A and not at B. An unredeemed one is bound to no
        // book, so it shows at B unless a pass or another coupon already makes B cheaper.
        return _coupon.IsRedeemed || isCheaperAlready ? _coupon.redeemedForBook == book : true;
    }

    /// <summary>Another coupon may take this one's place at the book in view.</summary>
    private void OnCouponChanged(GenericCoupon changed)
    {
        // Buying or redeeming changes the look of the icon and the window to load.
        if (changed.broadcastId == _coupon.broadcastId)
            Prepare();
        Show();
    }

    private void RemoveIfMine(SaleBookPriceCoupon coupon)
    {
        if (coupon.broadcastId == _coupon.broadcastId)
            Remove();
    }

    /// <summary>A coupon that is being paid keeps its icon.</summary>
    private void Remove()
    {
        var purchase = facade.GetPurchaseHelperProxy();
        // Goes by the product type, so a running coupon payment keeps any coupon icon that is
        // asked to go, not just its own.
        if (!purchase.IsPurchaseInProgress() || purchase.GetCurrentPurchaseCustomExecutor()?.product != PurchasedProductType.SaleBookPriceCoupon)
            Close(() => facade.RemoveMediatorIfExists(mediatorName));
    }
}
