/*
 * Runs the offers of the player's payment group in sequence and saves where it stands.
 * SpecialOffersMediator calls RefreshSpecialOffer every second once the game state has loaded, and
 * that starts, advances or rests the cycle. A purchase advances it too, through the seller's
 * callback. Other offers can block the cycle by key, which hides the current offer until the last
 * key is gone.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// The shop's own offers: those of the player's payment group run one after another; after the last one they rest, and then
/// they begin again.
/// </summary>
[Offer]
public sealed class SpecialOffersProxy : StorageFileProxy<SpecialOffersVO>
{
    public const string Name = "SpecialOffersProxy";
    public const string OnSpecialOfferChanged = "OnSpecialOfferChanged";

    private static readonly TimeSpan OffersCycleCooldown = TimeSpan.FromDays(3);

    /// <summary>
    /// The group for which no first offer was found. Without it RefreshSpecialOffer would try again
    /// and log a warning every second.
    /// </summary>
    private int? _groupWithoutOffers;

    public SpecialOffersProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.SpecialBankOffer, new Seller
        {
            WalletSource = "special_offer", AnalyticsFeature = "special_bank_offer", OnPaid = SetSpecialOfferBought,
        });
    }

    /// <summary>What is on offer now.</summary>
    public SpecialOfferConfig? CurrentOffer => IsBlockedByAnyOffers ? null : proxyData.offerConfigs.ElementAtOrDefault(proxyData.currentOfferIndex);

    /// <summary>
    /// While this holds, CurrentOffer is null, and so the time left reads zero and there is no
    /// executor.
    /// </summary>
    public bool IsBlockedByAnyOffers => proxyData.blockedBy.Count > 0;

    protected override string _savePath => GetPath("spof");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>
    /// The mediator that drives the refresh is registered and removed together with this proxy.
    /// </summary>
    public override void OnRegister() => facade.RegisterMediator(new SpecialOffersMediator(this, facade));

    public override void OnRemove() => facade.RemoveMediatorIfExists(SpecialOffersMediator.Name);

    /// <summary>Goes on to whatever is due: at most one step at a time.</summary>
    public void RefreshSpecialOffer()
    {
        var group = facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup();
        // Must come before the time check: a blocked offer has zero time left and would otherwise
        // be completed as expired.
        if (IsBlockedByAnyOffers || group == _groupWithoutOffers)
            return;
        // Only the same group goes on with its sequence. A changed group skips both this and the
        // rest below and starts at its own first offer at once.
        if (group == proxyData.lastPaymentGroup && proxyData.currentOfferIndex >= 0)
        {
            if (GetSpecialOfferTimeLeft() <= TimeSpan.Zero)
                CompleteOfferAndTryStartNext(proxyData.currentOfferIndex);
            return;
        }
        // A cycle completed on Monday at 10:00 begins again on Thursday at 10:00.
        if (group == proxyData.lastPaymentGroup && proxyData.completedOfferDate + OffersCycleCooldown > Now)
            return;
        _groupWithoutOffers = TryStartOffer(0, group) ? null : group;
    }

    /// <summary>
    /// Not cut off at zero: an offer of 24 hours started 25 hours ago gives minus one hour until
    /// the next refresh moves on.
    /// </summary>
    public TimeSpan GetSpecialOfferTimeLeft() =>
        CurrentOffer is { } offer ? proxyData.startedOfferDate.PlusHours(offer.durationHours) - Now : TimeSpan.Zero;

    /// <summary>
    /// The start time in ticks serves as payload and so identifies one run of an offer, even when
    /// the same product comes round again.
    /// </summary>
    public PurchaseExecutor? GetSpecialOfferExecutorOrNull() => CurrentOffer is not { } offer ? null : new PurchaseExecutor
    {
        originalSku = offer.sku ?? "", product = PurchasedProductType.SpecialBankOffer, qeltRecommendationsOfferType = OfferType.Offer,
        payload = $"{proxyData.startedOfferDate.Ticks}",
        qeltRecommendationsOfferId = RecSysEventsProxy.ParseOfferId($"SpecialOffer{proxyData.currentOfferIndex + 1}Group{proxyData.lastPaymentGroup}"),
    }.Holding(offer.GetItems());

    /// <summary>Goes on to the next offer, unless what was bought is one that had ended before.</summary>
    public void SetSpecialOfferBought(PurchaseExecutor bought)
    {
        // When nothing is on offer the left side is null, so a late purchase that carries a
        // payload doesn't move the cycle.
        if (GetSpecialOfferExecutorOrNull()?.payload == bought.payload)
            CompleteOfferAndTryStartNext(proxyData.currentOfferIndex);
    }

    /// <summary>Lets another offer keep these away. After the last one has gone, they rest first.</summary>
    public void SetBlockedBy(string key, bool isBlocked)
    {
        var wasBlocked = IsBlockedByAnyOffers;
        if (isBlocked)
            proxyData.blockedBy.AddIfNotPresent(key);
        else
            proxyData.blockedBy.Remove(key);
        // With two blockers, removing the first changes nothing yet; only the removal of the last
        // one ends the cycle and begins the rest.
        if (wasBlocked && !IsBlockedByAnyOffers)
            CompleteOffersCycle();
        Save();
    }

    protected override SpecialOffersVO GetDefault() => new();

    protected override void FitTimes(SpecialOffersVO record, ClockChange change)
    {
        record.startedOfferDate = change.NotAhead(record.startedOfferDate);
        record.completedOfferDate = change.NotAhead(record.completedOfferDate);
    }

    /// <summary>
    /// Returns false and leaves the record as it was when the group has no offer at this index.
    /// </summary>
    private bool TryStartOffer(int index, int group)
    {
        // Read anew at each start, so a changed configuration applies from the next offer on,
        // while the running one keeps the saved offerConfigs.
        var config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig("shop_v2_offers", SpecialOffersConfig.Default);
        SpecialOfferConfig[] offers =
            [.. config.paymentGroups.FirstOrDefault(other => other.paymentGroup == group)?.offers ?? []];
        if (index >= offers.Length)
        {
            // After the last one they rest, which is nothing to warn of.
            if (index == 0)
                Ovrix.LogWarning($"Cannot start offer {index} of payment group {group}");
            return false;
        }
        proxyData.lastPaymentGroup = group;
        proxyData.offerConfigs = offers;
        proxyData.currentOfferIndex = index;
        // A new start time also means a new payload, so purchases of the previous offer no longer
        // match.
        proxyData.startedOfferDate = Now;
        Save();
        SendNotification(OnSpecialOfferChanged);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant());
        return true;
    }

    /// <summary>
    /// Stays with the saved group. With three offers, completing index 2 asks for index 3, which
    /// doesn't exist, and the rest begins.
    /// </summary>
    private void CompleteOfferAndTryStartNext(int index)
    {
        if (!TryStartOffer(index + 1, proxyData.lastPaymentGroup))
            CompleteOffersCycle();
    }

    private void CompleteOffersCycle()
    {
        // At -1 CurrentOffer finds nothing, and RefreshSpecialOffer goes past the running-offer
        // branch to the cooldown check.
        proxyData.currentOfferIndex = -1;
        proxyData.completedOfferDate = Now;
        Save();
        SendNotification(OnSpecialOfferChanged);
    }
}
