namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Saves up diamonds for what the player does.</summary>
[Inactive]
public sealed class PiggyBankProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "PiggyBankProxy";

    public void AddRewardFor(RewardType rewardType, string? fullBookId = null)
    {
    }

    public enum RewardType
    {
        FreeChoice = 0,
        PaidChoice = 1,
        PaidOutfit = 2,
        PaidHaircut = 3,
        Daily = 4,
        Achievements = 5,
        ChapterFinished = 6,
        BookFinished = 7,
        NewBookOpened = 8,
        ExclusiveBookPurchased = 9,
    }
}
