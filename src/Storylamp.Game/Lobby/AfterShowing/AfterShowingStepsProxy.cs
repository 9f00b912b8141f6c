using Source = Storylamp.Game.Lobby.LobbySourceProxy.Source;

namespace Storylamp.Game.Lobby;

/// <summary>Where features join what happens after the lobby is shown; they are told why it is shown.</summary>
public sealed class AfterShowingStepsProxy(IFacade facade) : OrderedSteps<AfterShowingStep, Source?>(Name, facade)
{
    public const string Name = "AfterShowingStepsProxy";

    protected override bool Fits(AfterShowingStep step, Source? source) => step switch
    {
        AfterShowingStep.LuckyOffer => source is Source.SoftStart or Source.Startup,
        AfterShowingStep.WelcomeBackGift => source != Source.Book,
        _ => true,
    };
}
