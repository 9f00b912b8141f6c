/*
 * Keeps the balances of diamonds and keys in one stored record and lets other code change them
 * only by gains, spends and resets. A change alters the record through Amounts.Add, which holds it
 * between zero and int.MaxValue, and then calls Save, which mends the record before it is stored.
 * Gains are reported once they are saved, while spends first ask the currency tracking which
 * sources the amount came from. The PurchaseBook works on the same record and saves it through
 * this class, so a save from either side stores the pending changes of both.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>
/// The wallet: diamonds and keys. Every gain and spend is saved at once and tells its source. Whoever changes it asks
/// for the synchronisation of the game state.
/// </summary>
public sealed class PlayerMonetaryDataProxy : StorageFileProxy<PlayerMonetaryDataVO>
{
    public const string Name = "PlayerMonetaryDataProxy";
    public const string KeysQuantityChanged = "KeysQuanityChanged";
    public const string DiamondsQuantityChanged = "DiamondsQuantityChanged";

    /// <summary>
    /// The rate of ConvertGoldButtonsToDiamonds: 3 buttons become 60 diamonds.
    /// </summary>
    private const int DiamondsForGoldButton = 20;

    private readonly CurrencyTrackingProxy _tracking;

    public PlayerMonetaryDataProxy(IFacade facade)
        : base(Name, facade)
    {
        _tracking = facade.GetCurrencyTrackingProxy();
        LoadOrReset();
        // The book reads proxyData anew at each access and keeps no copy, so it follows the wallet
        // when the record is replaced.
        purchases = new PurchaseBook(this, facade);
        // Without such a broadcast the payload is null, and the book falls back to the built-in
        // payment groups.
        facade.GetServicesStepsProxy().Join(ServicesStep.PaymentGroups, _ => purchases.RefreshPaymentGroupsConfig(
            facade.GetBroadcastsProxy().GetBroadcasts(PaymentGroupsConfigVO.BroadcastType).FirstOrDefault()?.payload));
    }

    /// <summary>The store purchases, and the payment group that follows from them.</summary>
    public PurchaseBook purchases { get; }

    public int totalDiamonds => proxyData.diamonds;

    public int purchasedDiamonds => proxyData.purchasedDiamonds;

    /// <summary>
    /// Derived, not stored: 100 diamonds with 30 bought leave 70 free. It cannot be negative after
    /// a save, because Mend holds the bought ones at or below the total.
    /// </summary>
    public int freeDiamonds => totalDiamonds - purchasedDiamonds;

    public int keys => proxyData.keys;

    /// <summary>Diamonds that the player has got, but gets to see a little later. The lobby's counters leave them out until then.</summary>
    public int unseenDiamonds
    {
        get;
        set
        {
            // This value is not part of the record, so no save announces it; the setter notifies
            // by itself to make the counters read seenDiamonds again.
            field = value;
            SendNotification(DiamondsQuantityChanged, proxyData);
        }
    }

    /// <summary>What the lobby's counters show.</summary>
    public int seenDiamonds => Math.Max(totalDiamonds - unseenDiamonds, 0);

    protected override string _savePath => GetPath("pm");

    public bool HasKeys() => keys > 0;

    public bool CanConsumeDiamonds(int cost) => totalDiamonds >= cost;

    public void AddDiamonds(int diamonds, string source, AddCurrencyObjectId recommendationObjectId, bool wasPurchased = false, string? gainId = null)
    {
        if (diamonds == 0)
            return;
        // Both counts must change before Save. With 100 diamonds, all bought, and 50 more, a save
        // between the two steps would cut the bought ones from 150 back to 100.
        if (wasPurchased)
            proxyData.purchasedDiamonds = Amounts.Add(purchasedDiamonds, diamonds);
        proxyData.diamonds = Amounts.Add(totalDiamonds, diamonds);
        Save();
        this.ReportGain(Currency.Diamonds, diamonds, recommendationObjectId);
        _tracking.AddDiamonds(diamonds, source, gainId);
    }

    public void AddKeys(int newKeys, string source, AddCurrencyObjectId recommendationObjectId, string? gainId = null)
    {
        if (newKeys == 0)
            return;
        SetKeys(Amounts.Add(keys, newKeys));
        this.ReportGain(Currency.Keys, newKeys, recommendationObjectId);
        _tracking.AddKeys(newKeys, source, gainId);
    }

    /// <summary>
    /// The amount that CalculateReward returns is what gets credited, reported and tracked, not the
    /// one passed in.
    /// </summary>
    public void AddDiamondsWithSubscriptionBonus(int diamonds, string source, AddCurrencyObjectId recommendationObjectId) =>
        AddDiamonds(facade.GetPremiumSubscriptionProxy().CalculateReward(diamonds), source, recommendationObjectId);

    public void AddKeysWithSubscriptionBonus(int newKeys, string source, AddCurrencyObjectId recommendationObjectId) =>
        AddKeys(facade.GetPremiumSubscriptionProxy().CalculateReward(newKeys), source, recommendationObjectId);

    /// <summary>Spends a key; the caller has asked <see cref="HasKeys"/>.</summary>
    public void ConsumeOneKey(ConsumeCurrencyObjectId recommendationObjectId, out SpentCurrencyVO spent)
    {
        spent = new SpentCurrencyVO { amount = 1, sources = _tracking.ConsumeKeys(1) };
        SetKeys(Amounts.Add(keys, -1));
        this.ReportSpend(Currency.Keys, 1, recommendationObjectId);
    }

    /// <summary>Spends diamonds, the bought ones first; the caller has asked <see cref="CanConsumeDiamonds"/>.</summary>
    public void ConsumeDiamonds(int cost, ConsumeCurrencyObjectId recommendationObjectId, out SpentDiamondsVO spentDiamonds)
    {
        spentDiamonds = new SpentDiamondsVO { amount = cost, sources = _tracking.ConsumeDiamonds(cost) };
        if (cost < 0)
        {
            Ovrix.LogWarning("Consumption of a negative diamonds count is not possible");
            return;
        }
        // With 30 bought among 100 diamonds, a cost of 50 takes 30 bought and 20 free ones,
        // leaving 50 diamonds with none bought.
        spentDiamonds.purchasedAmount = Math.Min(purchasedDiamonds, cost);
        spentDiamonds.freeAmount = cost - spentDiamonds.purchasedAmount;
        proxyData.purchasedDiamonds -= spentDiamonds.purchasedAmount;
        proxyData.diamonds = Amounts.Add(totalDiamonds, -cost);
        Save();
        this.ReportSpend(Currency.Diamonds, cost, recommendationObjectId);
        facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalDiamondsSpent(cost, spentDiamonds.purchasedAmount);
    }

    /// <summary>Takes all keys away; for developers.</summary>
    public void RemoveKeys()
    {
        // The tracking is told first, as the count is lost once it is set to zero.
        _tracking.ConsumeKeys(keys);
        SetKeys(0);
    }

    /// <summary>Takes all diamonds away; for developers.</summary>
    public void RemoveDiamonds()
    {
        _tracking.ConsumeDiamonds(totalDiamonds);
        // The bought ones need no line here: Save runs Mend, which clamps them to the new total of
        // zero.
        proxyData.diamonds = 0;
        Save();
    }

    public void ConvertGoldButtonsToDiamonds()
    {
        var buttons = proxyData.goldButtons;
        if (buttons <= 0)
            return;
        // Cleared before AddDiamonds, whose Save then stores both changes at once. No stored state
        // holds the diamonds together with buttons that could be converted again.
        proxyData.goldButtons = 0;
        // Multiplied as long: from 107,374,183 buttons on, the product exceeds int.MaxValue and is
        // held there instead of wrapping round.
        var diamonds = (int)Math.Min((long)buttons * DiamondsForGoldButton, int.MaxValue);
        AddDiamonds(diamonds, "gold_buttons_conversion", AddCurrencyObjectId.GoldButtonsConversion);
    }

    public void SetDefaultValuesIfFirstLaunch()
    {
        if (!isNew || !facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
            return;
        // Set before SetKeys, whose Save stores the keys and the diamonds together.
        proxyData.diamonds = PlayerMonetaryDataVO.StartingDiamonds;
        SetKeys(PlayerMonetaryDataVO.StartingKeys);
        this.ReportGain(Currency.Diamonds, totalDiamonds, AddCurrencyObjectId.FirstLaunch);
        this.ReportGain(Currency.Keys, keys, AddCurrencyObjectId.FirstLaunch);
    }

    public override void Save()
    {
        Mend(proxyData);
        base.Save();
    }

    protected override void OnSaved(PlayerMonetaryDataVO record)
    {
        // Both notifications go out whichever balance has changed, so a listener cannot conclude
        // from one that its own number is different.
        SendNotification(KeysQuantityChanged, record);
        SendNotification(DiamondsQuantityChanged, record);
    }

    protected override PlayerMonetaryDataVO GetDefault() => new();

    /// <summary>
    /// PurchaseBook measures ages from these dates, both to drop old purchases and to find recent
    /// payments. A date ahead of now would keep a payment recent for too long.
    /// </summary>
    protected override void FitTimes(PlayerMonetaryDataVO record, ClockChange change)
    {
        record.purchases.ForEach(purchase => purchase.date = change.NotAhead(purchase.date));
        record.purchaseHistory.ForEach(purchase => purchase.utcDate = change.NotAhead(purchase.utcDate));
    }

    protected override void Mend(PlayerMonetaryDataVO record)
    {
        record.diamonds = Math.Max(record.diamonds, 0);
        record.keys = Math.Max(record.keys, 0);
        // Comes last because its upper bound is the mended total; Math.Clamp throws when the
        // maximum is below the minimum, as it would be with negative diamonds.
        record.purchasedDiamonds = Math.Clamp(record.purchasedDiamonds, 0, record.diamonds);
    }

    /// <summary>
    /// Takes the new total, not a change, and saves the whole record, including fields the caller
    /// has set just before.
    /// </summary>
    private void SetKeys(int value)
    {
        proxyData.keys = value;
        Save();
    }
}
