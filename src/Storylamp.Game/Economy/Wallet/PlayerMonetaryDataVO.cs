using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>The wallet as it is stored.</summary>
public sealed class PlayerMonetaryDataVO : IGiftsRecord
{
    public const int StartingKeys = 2;
    public const int StartingDiamonds = 100;

    [SaveStateProperty, AddToGDPR]
    public int keys = StartingKeys;

    /// <summary>All diamonds, free and bought.</summary>
    [SaveStateProperty, AddToGDPR]
    public int diamonds = StartingDiamonds;

    [SaveStateProperty]
    public int purchasedDiamonds;

    /// <summary>A former currency, turned into diamonds at the start.</summary>
    [SaveStateProperty, AddToGDPR]
    public int goldButtons;

    [SaveStateProperty]
    public List<PurchaseHistoryEntryVO> purchaseHistory = [];

    [SaveStateProperty]
    public List<PurchaseVO> purchases = [];

    [SaveStateProperty]
    public int paymentGroupBeforeTransaction;

    /// <summary>The messages whose presents are in here. They stand beside the diamonds, so that both go to other devices together.</summary>
    [SaveStateProperty]
    public List<string> receivedPresents = [];

    public void Add(IGiftsRecord other) =>
        receivedPresents.AddRange(((PlayerMonetaryDataVO)other).receivedPresents.Except(receivedPresents).ToList());
}
