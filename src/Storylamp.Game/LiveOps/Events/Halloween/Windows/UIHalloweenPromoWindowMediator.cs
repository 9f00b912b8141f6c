/*
 * Announces the quiz on a notification, with one button that closes the window. The base class
 * closes it as well once the state is no longer QuizIsNotStarted. Close reports to analytics
 * before the window goes.
 */
namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells once that there is a quiz.</summary>
public sealed class UIHalloweenPromoWindowMediator : HalloweenPopupMediator
{
    public const string Name = "UIHalloweenPromoWindowMediator";

    public UIHalloweenPromoWindowMediator(UIHalloweenPromoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.CloseButton.IsVisible = false;
        // The state is not checked here, so the sender must choose the right moment.
        On(HalloweenProxy.ShowHalloweenPromoWindowNotification, () =>
        {
            window.Pumpkin.SetState(HalloweenPumpkin.State.Happy);
            window.Fill(Localize("#hlw_title"), Localize("#hlw_promo_text"), Localize("#button_ok"));
            Show();
        });
    }

    protected override bool fitsNow => Proxy.GetState() == HalloweenVO.State.QuizIsNotStarted;

    public override void Close(Action? onComplete = null)
    {
        SendNotification(HalloweenProxy.AnalyticsHalloweenPromoOkClickedEvent);
        base.Close(onComplete);
    }

    protected override void Act() => Close();
}
