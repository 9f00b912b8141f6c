namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Saves up diamonds for what the player does.</summary>
[Inactive]
public sealed class PiggyBankProxy : StorageFileProxy<PiggyBankProxyVO>
{
    public const string Name = "PiggyBankProxy";

    public PiggyBankProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("pbank");

    public void AddRewardFor(RewardType rewardType, string? fullBookId = null)
    {
    }

    protected override PiggyBankProxyVO GetDefault() => new();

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
