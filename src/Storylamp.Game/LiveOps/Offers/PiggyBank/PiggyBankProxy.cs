namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Saves up diamonds for what the player does.</summary>
[Inactive]
public sealed class PiggyBankProxy : StorageFileProxy<PiggyBankProxyVO>
{
    public const string Name = "PiggyBankProxy";
    public const string ShowFinalWindow = "PiggyBankShowFinalWindowNotification";

    public PiggyBankProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    /// <summary>Where the store purchase was started that came last.</summary>
    public string purchaseSource { get; set; } = "";

    protected override string _savePath => GetPath("pbank");

    /// <summary>Whether the bank comes as a bonus with a purchase in the shop.</summary>
    public bool ShouldHaveBonus() => false;

    /// <summary>Whether buying the product buys the bank, too.</summary>
    public bool PiggyBankPurchaseAvailable(string sku) => false;

    public void PurchasePiggyBank(string sku)
    {
    }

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
