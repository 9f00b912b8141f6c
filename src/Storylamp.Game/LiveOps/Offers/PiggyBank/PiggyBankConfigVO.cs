namespace Storylamp.Game.LiveOps.Offers;

public class PiggyBankConfigVO
{
    public int totalSize;
    public int[] checkpoints = [];
    public int[] checkpointRewards = [];
    public string? defaultPurchaseSku;
    public string[] purchasingSkus = [];
    public int rewardFreeChoice;
    public int rewardPaidChoice;
    public int rewardPaidOutfit;
    public int rewardPaidHaircut;
    public int rewardDaily;
    public int rewardAchievements;
    public int rewardChapterFinished;
    public int rewardBookFinished;
    public int rewardNewBookOpened;
    public int rewardExclusiveBookPurchased;
}
