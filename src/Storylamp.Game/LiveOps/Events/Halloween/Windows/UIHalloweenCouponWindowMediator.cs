/*
 * Opens on a notification if the player owns the coupon. ShowCoupon first settles which of three
 * cases applies, and text, button and colour follow from it. Act then goes by that same case, so
 * the button does what its caption said.
 */
using Storylamp.Game.Lobby;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Explains the player's coupon, and redeems it for the book whose preview is open.</summary>
public sealed class UIHalloweenCouponWindowMediator : HalloweenPopupMediator
{
    public const string Name = "UIHalloweenCouponWindowMediator";

    private State _currentState;

    public UIHalloweenCouponWindowMediator(UIHalloweenCouponWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        On(HalloweenProxy.ShowHalloweenCouponWindowNotification, () =>
        {
            if (fitsNow)
                ShowCoupon();
        });
    }

    public enum State
    {
        ToActivate = 0,
        AlreadyActivated = 1,
        Info = 2,
    }

    protected override bool fitsNow => Proxy.GetState() is CouponIsNotApplied or CouponIsApplied;

    private string? PreviewedBook => facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest?.GetFullId();

    protected override void Act()
    {
        if (_currentState == State.ToActivate)
        {
            // The book is looked up again at the click, as the preview may have gone since the
            // window opened. Then nothing is redeemed, and the window still closes.
            if (PreviewedBook is { } bookId)
                Proxy.ApplyCoupon(bookId);
            else
                Ovrix.LogError("Can't apply coupon", HalloweenProxy.LogChannel);
        }
        // CouponIsApplied also fits this window, so a change to that state would not close it.
        Close();
    }

    private void ShowCoupon()
    {
        // A coupon in use comes first, so an open preview does not offer it a second time. Without
        // a preview there is no book to redeem it for, and the window only informs.
        _currentState = Proxy.GetState() == CouponIsApplied ? State.AlreadyActivated : PreviewedBook != null ? State.ToActivate : State.Info;
        if (_currentState == State.ToActivate)
            facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed(Proxy.proxyData.halloweenBroadcastId);
        var (text, button) = _currentState switch
        {
            State.ToActivate => ("#hlw_coupon_question", "#redeem_coupon"),
            State.AlreadyActivated => ("#hlw_coupon_in_use", "#button_ok"),
            _ => ("#hlw_coupon_info", "#button_ok"),
        };
        var percent = Proxy.GetDiscountPercent();
        window.Pumpkin.SetState(HalloweenPumpkin.State.Winking);
        window.ShowCoupon(_currentState == State.AlreadyActivated ? HalloweenCouponSlot.State.Green : HalloweenCouponSlot.State.Yellow, percent);
        // The localized text must contain "30%" literally for the real figure to get in: with 20
        // percent earned, "30%" becomes "20%".
        window.Fill(Localize("#hlw_coupon_title"), Localize(text).Replace("30%", $"{percent}%"), Localize(button));
        // Only the offer to redeem can be declined; the other cases have just the OK button.
        window.CloseButton.IsVisible = window.isQuestion = _currentState == State.ToActivate;
        Show();
    }
}
