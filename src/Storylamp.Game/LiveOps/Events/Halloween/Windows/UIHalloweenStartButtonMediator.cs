using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Invites to the quiz until it is begun.</summary>
public sealed class UIHalloweenStartButtonMediator : HalloweenIconMediator
{
    public const string Name = "UIHalloweenStartButtonMediator";

    public UIHalloweenStartButtonMediator(UIHalloweenStartButton button, IFacade facade)
        : base(Name, button, facade)
    {
        promotion.layout = PromoPanelLayout.Alternative;
        promotion.windowFilterPredicate = window => window == LobbyWindowMediator.Name;
    }

    protected override bool isActive => Proxy.GetState() == HalloweenVO.State.QuizIsNotStarted && Proxy.IsSupportedLanguage();

    protected override void Open() => Proxy.ShowStartWindow();
}
