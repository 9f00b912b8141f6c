using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenCouponButton")]
public sealed class UIHalloweenCouponButton() : OfferButton("quiz_coupon_icon", OfferPalette.Rose, "QuizCouponPicture", "#hlw_coupon_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIHalloweenCouponButtonMediator(this, facade);

    /// <summary>Red for a coupon that can be bought, yellow for the player's own, green for one in use.</summary>
    public void RefreshState(HalloweenVO.State state) => (state switch
    {
        HalloweenVO.State.CouponIsApplied => OfferPalette.Pine,
        HalloweenVO.State.CouponIsNotApplied => OfferPalette.Lantern,
        _ => OfferPalette.Rose,
    }).Dress(this);
}
