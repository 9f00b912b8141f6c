/*
 * Runs the icon of the coupon from the end of the quiz until the event is over. A change of the
 * event or of the coupon storage leads to RefreshState, which dresses the icon and lets the base
 * class show or close it. A click opens the offer or the player's coupon, depending on the state,
 * and IsShownOver limits the icon to the lobby and the book preview.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Keeps the coupon at hand: to buy it, to use it, and in the preview of the book that it is used for.</summary>
public sealed class UIHalloweenCouponButtonMediator : HalloweenIconMediator
{
    public const string Name = "UIHalloweenCouponButtonMediator";

    private readonly UIHalloweenCouponButton _icon;

    public UIHalloweenCouponButtonMediator(UIHalloweenCouponButton icon, IFacade facade)
        : base(Name, icon, facade)
    {
        _icon = icon;
        promotion.windowFilterPredicate = IsShownOver;
        OnAny(RefreshState, CouponStorageProxy.CouponStorageCouponAdded, CouponStorageProxy.CouponStorageCouponActivated);
    }

    /// <summary>
    /// The language check applies to all three states, since "or" joins them inside the pattern
    /// before &amp;&amp; is reached.
    /// </summary>
    protected override bool isActive =>
        Proxy.GetState() is CouponIsNotBought or CouponIsNotApplied or CouponIsApplied && Proxy.IsSupportedLanguage();

    public override void RefreshState()
    {
        if (isActive)
        {
            _icon.RefreshState(Proxy.GetState());
            _icon.SetBadge($"-{Proxy.GetDiscountPercent()}%");
            // The time left matters only while the coupon is still for sale.
            _icon.Timer.IsVisible = Proxy.GetState() == CouponIsNotBought;
        }
        base.RefreshState();
    }

    protected override void Open() => SendNotification(Proxy.GetState() == CouponIsNotBought
        ? HalloweenProxy.ShowHalloweenEndWindowNotification
        : HalloweenProxy.ShowHalloweenCouponWindowNotification);

    /// <summary>
    /// With the coupon in use for book A, the preview of A shows the icon and that of B does not,
    /// since CanServe then fails for both. A preview whose book is not known yet shows it too.
    /// </summary>
    private bool IsShownOver(string window) => window switch
    {
        LobbyWindowMediator.Name => Proxy.GetState() != CouponIsApplied,
        PlayBookPreviewWindowMediator.Name => facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest?.GetFullId() is not { } bookId
            || CanServe(bookId) || Proxy.GetCouponBookIdOrNull() == bookId,
        _ => false,
    };

    /// <summary>
    /// A book with an active pass or a discount of its own has no use for the coupon.
    /// </summary>
    private bool CanServe(string bookId) => Proxy.GetState() != CouponIsApplied
        && !facade.GetBookPassesStorageProxy().PassIsActiveFor(bookId)
        && facade.GetCouponStorageProxy().GetDiscountForBook(bookId) == 0;
}
