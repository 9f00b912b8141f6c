/*
 * Opens on a notification while the coupon is unbought, with the score, the discount, the price
 * and the time left. It may lie over the quiz window or stand alone when opened from the icon.
 * Leaving it while the offer holds sends a notification that brings the quiz back.
 */
using Storylamp.Game.Ui;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows what the quiz has earned, and sells the coupon.</summary>
public sealed class UIHalloweenEndWindowMediator : HalloweenPopupMediator
{
    public const string Name = "UIHalloweenEndWindowMediator";

    public UIHalloweenEndWindowMediator(UIHalloweenEndWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.shade!.PointerPressed += (_, _) => Close();
        On(HalloweenProxy.ShowHalloweenEndWindowNotification, () =>
        {
            if (Proxy.GetState() != CouponIsNotBought)
                return;
            // The index counts from 0 and stands past the last question when the quiz is over, so
            // it equals the number asked: 4 right of 5 gives "4/5".
            var answers = $"{Localize("#hlw_quiz_correct")} {Proxy.rightAnswersNum}/{Proxy.quizQuestionIndex}";
            window.Pumpkin.SetState(HalloweenPumpkin.State.Happy);
            window.ShowCoupon(HalloweenCouponSlot.State.Red, Proxy.GetDiscountPercent());
            window.Fill(Localize("#hlw_coupon_title"), answers, Proxy.GetCouponLocalizedPrice());
            // The button shows a bare price, so its spoken name puts the coupon's title first.
            window.MainButton.SetSpokenName($"{Localize("#hlw_coupon_title")} {Proxy.GetCouponLocalizedPrice()}");
            window.SetTimer(Proxy.GetTimeLeft());
            Show();
        });
    }

    protected override bool fitsNow => Proxy.GetState() is QuizIsInProgress or CouponIsNotBought;

    /// <summary>However the player leaves, a quiz behind this window must hear that it is seen again.</summary>
    public override void Close(Action? onComplete = null)
    {
        // Once the coupon is bought or the event is over there is no offer to cancel, and the quiz
        // must not come back.
        if (fitsNow)
            SendNotification(HalloweenProxy.CancelledCouponOfferNotification);
        base.Close(onComplete);
    }

    /// <summary>
    /// Does not close the window; the base class does so when a state change no longer fits it.
    /// </summary>
    protected override void Act() => Proxy.BuyCoupon();
}
