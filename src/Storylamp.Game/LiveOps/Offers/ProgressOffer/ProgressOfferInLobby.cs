/*
 * Refreshes the offer on the way into the lobby, loads its windows if it runs, and queues its
 * announcement after a chapter.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Begins the offer after a chapter, and shows it then, though not too often.</summary>
internal sealed class ProgressOfferInLobby(ProgressOfferProxy offer, IFacade facade)
{
    public async Task Show(LobbySourceProxy.Source? source)
    {
        var comesFromChapter = source == LobbySourceProxy.Source.Book;
        // An offer that runs is checked for expiry on any visit, but a new one can begin here only
        // after a chapter.
        if (offer.isActive || comesFromChapter)
            offer.RefreshActivation();
        if (!offer.isActive)
            return;
        await facade.LoadWindow("UIProgressOfferWindow", UIProgressOfferWindowMediator.Name);
        await facade.LoadWindow("UIProgressOfferIcon", UIProgressOfferIconMediator.Name);
        await facade.LoadWindow("UIPurchaseCompletedWindowProgressOffer", UIPurchaseCompletedWindowProgressOfferMediator.Name);
        if (comesFromChapter && !offer.CheckIfWindowCooldownIsInProgress())
            facade.GetAfterShowingStepsProxy().ShowInTurn(Announce);
    }

    private void Announce()
    {
        // Its turn may come later, and the offer can have ended by then.
        if (offer.isActive)
            offer.ShowWindow();
    }
}
