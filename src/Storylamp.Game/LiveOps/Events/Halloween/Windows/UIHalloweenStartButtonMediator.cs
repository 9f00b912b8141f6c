/*
 * Offers the quiz while it is unstarted or in progress, and picks by state what opening leads to.
 */
using Storylamp.Game.LiveOps.Offers;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Invites to the quiz, and back to it until all questions are answered.</summary>
public sealed class UIHalloweenStartButtonMediator : HalloweenIconMediator
{
    public const string Name = "UIHalloweenStartButtonMediator";

    public UIHalloweenStartButtonMediator(UIHalloweenStartButton button, IFacade facade)
        : base(Name, button, facade)
    {
        promotion.layout = PromoPanelLayout.Alternative;
    }

    /// <summary>
    /// The "or" joins two patterns and binds tighter than &amp;&amp;, so the language check applies
    /// to both states.
    /// </summary>
    protected override bool isActive => Proxy.GetState() is QuizIsNotStarted or QuizIsInProgress && Proxy.IsSupportedLanguage();

    protected override void Open()
    {
        // The state is read afresh here; anything but a running quiz leads to the start window.
        if (Proxy.GetState() == QuizIsInProgress)
            SendNotification(HalloweenProxy.ShowQuizWindowNotification, "lobby");
        else
            Proxy.ShowStartWindow();
    }
}
