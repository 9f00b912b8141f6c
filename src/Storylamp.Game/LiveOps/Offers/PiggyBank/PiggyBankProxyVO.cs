namespace Storylamp.Game.LiveOps.Offers;

public sealed class PiggyBankProxyVO
{
    [SaveStateProperty]
    public bool piggyBankIsActive;

    [SaveStateProperty]
    public bool piggyBankPurchased;

    [SaveStateProperty]
    public string piggyBankId = "";

    [SaveStateProperty]
    public bool piggyBankShouldHaveBonus = true;

    [SaveStateProperty]
    public PiggyBankConfigVO? piggyBankConfig;

    [SaveStateProperty]
    public int currentPiggyBankDiamonds;

    [SaveStateProperty]
    public bool[] checkpointRewardsReceived = [];

    [SaveStateProperty]
    public bool completedPiggyBankTutorial;

    [SaveStateProperty]
    public List<string> piggyBankNewBookIds = [];

    [SaveStateProperty]
    public List<string> piggyBankBroadcastIds = [];

    [SaveStateProperty]
    private long _piggyBankStartDateTicks;

    public DateTime startDate
    {
        get => _piggyBankStartDateTicks.ToUtcDate();
        set => _piggyBankStartDateTicks = value.Ticks;
    }
}
