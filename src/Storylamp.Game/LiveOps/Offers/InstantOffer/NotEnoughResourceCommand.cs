/*
 * Answers a shortage of keys or diamonds with one offer. For keys the starter pack comes first and
 * the instant offer second. For diamonds the order is the hour pass for the current chapter, the
 * starter pack, instant ads, and then the big pack for high payment groups or the instant offer
 * for the rest.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Makes one offer to a player who cannot pay: the first that fits.</summary>
public sealed class NotEnoughResourceCommand(IFacade facade) : SimpleCommand(facade)
{
    private const int BigSpenders = 5;

    public override string executeOnNotification => NotEnoughResourceVO.NotEnoughResource;

    public override void Execute(INotification notification)
    {
        var shortage = (NotEnoughResourceVO)notification.body!;
        switch (shortage.type)
        {
            // The guard itself makes the starter offer; if that succeeds, no case matches and
            // nothing more is shown.
            case ResourceType.Keys when !facade.GetStarterPackProxy().TryOfferTo(shortage):
                SendNotification(ShowInstantOfferCommand.Name, shortage);
                break;
            case ResourceType.Diamonds:
                OfferDiamonds(shortage);
                break;
        }
    }

    private void OfferDiamonds(NotEnoughResourceVO shortage)
    {
        if (facade.FindCurrentChapterManifestProxy()?.manifest is { } chapter && facade.GetBookPassProxy().TryOfferHourPassFor(chapter))
            return;
        if (facade.GetStarterPackProxy().TryOfferTo(shortage))
            return;
        // Asked before the payment group, so a big spender too gets the ads when they cover the
        // amount.
        if (facade.GetAdsShowSaveDataProxy().CanInstantAdsMakeUpFor(shortage.amount))
            SendNotification(UIInstantAdsOfferMediator.ShowInstantAdsOffer, shortage);
        else if (facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup() >= BigSpenders)
            facade.GetUIBigPackOfferMediator().ShowFor(shortage);
        else
            SendNotification(ShowInstantOfferCommand.Name, shortage);
    }
}
