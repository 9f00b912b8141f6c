/*
 * Fills and shows the start window when its notification arrives, and begins the quiz from its
 * action.
 */
namespace Storylamp.Game.LiveOps.Events;

/// <summary>Asks whether the player wants to begin.</summary>
public sealed class UIHalloweenStartWindowMediator : HalloweenPopupMediator
{
    public const string Name = "UIHalloweenStartWindowMediator";

    public UIHalloweenStartWindowMediator(UIHalloweenStartWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        On(HalloweenProxy.ShowHalloweenStartWindowNotification, () =>
        {
            // Texts and timer are set on each notification, before Show, so a reopened window has
            // the current time left.
            window.Fill(Localize("#hlw_title"), Localize("#hlw_start_text"), Localize("#hlw_start_button"));
            window.SetTimer(Proxy.GetTimeLeft());
            Show();
        });
    }

    protected override bool fitsNow => Proxy.GetState() == HalloweenVO.State.QuizIsNotStarted;

    /// <summary>
    /// StartQuiz is passed as a callback, so Close decides when it runs.
    /// </summary>
    protected override void Act() => Close(Proxy.StartQuiz);
}
