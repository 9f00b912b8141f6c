/*
 * Answers a haircut confirmed in a closet by looking its id up among the loaded haircuts and
 * passing it to PutOn, which does the payment, saving and closing. The overrides record the
 * purchase and store the id with the player.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Story;

public sealed class OnHaircutChosenCommand(IFacade facade) : ClosetChosenCommand(ContentType.Hairstyle, facade)
{
    public const string HairSelected = "HairSelected";

    public override string executeOnNotification => HairSelected;

    public override void Execute(INotification notification)
    {
        // A body that is no string, an empty id or a haircut that is not loaded ends here, with
        // nothing changed.
        if (notification.body is string { Length: > 0 } id && facade.GetLoadedPlayerHaircutsProxy().GetHaircut(id) is { } haircut)
            PutOn(haircut);
    }

    protected override bool IsBought(string id) => facade.GetPremiumContentSaveDataProxy().IsHaircutAlreadyBought(id);

    protected override void AddBoughtPremium(string id)
    {
        facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumHaircut(id);
        facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.PaidHaircut);
    }

    protected override void SetToPlayer(string id) => facade.GetPlayerOverallDataProxy().SetHaircut(id);
}
