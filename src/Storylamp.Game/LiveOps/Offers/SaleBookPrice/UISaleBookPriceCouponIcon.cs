/*
 * Offer button of a single coupon. Its mediator calls SetState when the coupon changes, and the
 * colours, badge and timer text follow from that.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UISaleBookPriceCouponIcon : OfferButton
{
    /// <summary>
    /// The coupon at creation, kept just to build the mediator, which may hold a newer one later.
    /// </summary>
    private readonly SaleBookPriceCoupon _coupon;

    public UISaleBookPriceCouponIcon(SaleBookPriceCoupon coupon)
        : base("coupon_icon", OfferPalette.Violet, "CouponPicture", "#coupon_title")
    {
        _coupon = coupon;
        ButtonId.SetIsTemplate(this, true);
    }

    public override IMediator GetMediator(IFacade facade) => new UISaleBookPriceCouponIconMediator(_coupon, this, facade);

    /// <summary>While it is on offer it counts down; later it only says what it is worth.</summary>
    public void SetState(SaleBookPriceCoupon coupon)
    {
        (coupon.IsRedeemed ? OfferPalette.Pine : coupon.isBought ? OfferPalette.Lagoon : OfferPalette.Violet).Dress(this);
        // On offer, the timer is needed for the countdown, so the discount goes on the badge; once
        // bought, it takes the place of the timer.
        SetBadge(coupon.isBought ? null : $"-{coupon.formattedDiscount}");
        if (coupon.isBought)
            SetTimer($"-{coupon.formattedDiscount}");
    }
}
