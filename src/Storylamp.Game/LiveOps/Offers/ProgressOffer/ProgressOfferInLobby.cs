using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Begins the offer after a chapter, and shows it then, though not too often.</summary>
internal sealed class ProgressOfferInLobby(ProgressOfferProxy offer, IFacade facade)
{
    public async Task Show(LobbySourceProxy.Source? source)
    {
        var comesFromChapter = source == LobbySourceProxy.Source.Book;
        if (offer.isActive || comesFromChapter)
            offer.RefreshActivation();
        if (!offer.isActive)
            return;
        await Load("UIProgressOfferWindow", UIProgressOfferWindowMediator.Name);
        await Load("UIProgressOfferIcon", UIProgressOfferIconMediator.Name);
        await Load("UIPurchaseCompletedWindowProgressOffer", UIPurchaseCompletedWindowProgressOfferMediator.Name);
        if (comesFromChapter && !offer.CheckIfWindowCooldownIsInProgress())
            offer.ShowWindow();
    }

    private Task Load(string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
