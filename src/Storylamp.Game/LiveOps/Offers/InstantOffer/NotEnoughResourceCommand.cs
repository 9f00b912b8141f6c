using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Offers a player who cannot pay what is missing.</summary>
public sealed class NotEnoughResourceCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => NotEnoughResourceVO.NotEnoughResource;

    public override void Execute(INotification notification)
    {
        var shortage = (NotEnoughResourceVO)notification.body!;
        if (shortage.type == ResourceType.Diamonds && facade.FindCurrentChapterManifestProxy()?.manifest is { } chapter
            && facade.GetBookPassProxy().TryOfferHourPassFor(chapter))
            return;
        var isSmall = shortage.type == ResourceType.Diamonds
            && facade.FindAdsShowSaveDataProxy()?.CanInstantAdsMakeUpFor(shortage.amount) == true;
        SendNotification(isSmall ? UIInstantAdsOfferMediator.ShowInstantAdsOffer : ShowInstantOfferCommand.Name, shortage);
    }
}
