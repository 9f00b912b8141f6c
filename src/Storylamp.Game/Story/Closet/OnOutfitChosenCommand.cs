/*
 * Answers an outfit confirmed in a closet by finding it among the loaded outfits and passing it to
 * PutOn. The base class then calls back the overrides: the purchase first, then OnChosen,
 * SetVariablesState and SetToPlayer. Unlike a haircut, an outfit is also told to the ink story
 * through variables.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Story;

public sealed class OnOutfitChosenCommand(IFacade facade) : ClosetChosenCommand(ContentType.Outfit, facade)
{
    public const string OutfitSelected = "OutfitSelected";

    /// <summary>Sent with this command as body when an outfit was put on.</summary>
    public const string OnOutfitSelected = "OnOutfitSelected";

    private const string IsPremiumOutfitOnVariable = "isPremiumOutfitOn";

    public override string executeOnNotification => OutfitSelected;

    public override void Execute(INotification notification)
    {
        // A null body becomes an empty id and is ignored; capitals are lowered before the lookup,
        // so "RedDress" is sought as "reddress".
        var id = ((string?)notification.body ?? "").ToLowerInvariant();
        if (id.Length > 0 && facade.GetLoadedPlayerOutfitsProxy().GetOutfitOrDefault(id) is { } outfit)
            PutOn(outfit);
    }

    protected override bool IsBought(string id) => facade.GetPremiumContentSaveDataProxy().IsOutfitAlreadyBought(id);

    protected override void AddBoughtPremium(string id)
    {
        facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumOutfits(id);
        facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.PaidOutfit);
    }

    protected override void SetToPlayer(string id) => facade.GetPlayerOverallDataProxy().SetOutfit(id);

    protected override void OnChosen(bool isProgramCloset)
    {
        var progress = facade.GetPlayerPlaythroughProgressProxy();
        // Set once, by the first outfit confirmed in a program closet; outfits from other closets
        // do not count.
        if (isProgramCloset && !progress.playerData.hasChosenProgramOutfit)
            progress.SetChosenProgramOutfit();
        // Listeners get the new outfit from this command, because the player data still holds the
        // former one until Save.
        SendNotification(OnOutfitSelected, this);
    }

    protected override void SetVariablesState()
    {
        var story = facade.GetInkStoryProxy();
        var manifest = facade.GetCurrentChapterOutfitsManifestProxy();
        if (manifest.saveNextChosenOutfitToInkVariable.Length > 0)
            story.SetVariable(manifest.saveNextChosenOutfitToInkVariable, itemId);
        // The name holds for one outfit only; if it stayed, the next outfit chosen would overwrite
        // the variable.
        manifest.saveNextChosenOutfitToInkVariable = "";
        // Only a story that has this variable is told, so others need not declare it.
        if (story.story.Variables.Contains(IsPremiumOutfitOnVariable))
            story.SetVariable(IsPremiumOutfitOnVariable, isPremium);
    }
}
