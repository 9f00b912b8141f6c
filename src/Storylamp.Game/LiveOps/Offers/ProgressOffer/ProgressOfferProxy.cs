/*
 * Keeps the state of one progress offer at a time, from its start through purchase to the last
 * collected reward. RefreshActivation ends an expired offer and starts a new one, and the check
 * each second ends it between refreshes. Buy sends a payment whose result comes back to
 * OnOfferBought; from then on chapters are counted, and CollectCheckpoint pays the rewards they
 * open. Checkpoint states are not stored but derived from the counter and the collected indexes.
 * Data also merges two saved records of the same player.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Diamonds that keep coming: some when the offer is bought, and more with the chapters that are read from then on. It ends in
/// time unless it is bought; then it lasts until the last reward is collected.
/// </summary>
[Offer]
public sealed class ProgressOfferProxy : StorageFileProxy<ProgressOfferProxy.Data>
{
    public const string Name = "ProgressOfferProxy";
    public const string LogChannel = "ProgressOfferProxy";
    public const string OnDeactivated = "ProgressOfferProxy.OnDeactivated";
    public const string OnBought = "ProgressOfferProxy.OnOfferBought";

    /// <summary>Sent with the checkpoint's number, from 1.</summary>
    public const string OnCheckpointUnblocked = "ProgressOfferProxy.OnCheckpointUnblocked";

    /// <inheritdoc cref="OnCheckpointUnblocked"/>
    public const string OnCheckpointCollected = "ProgressOfferProxy.OnCheckpointCollected";

    public const string ShowWindowNotification = "ProgressOfferProxy.ShowWindowNotification";

    /// <summary>
    /// Not saved. While it is set, an offer whose time is over stays active.
    /// </summary>
    private bool _deactivationByTimerIsBlocked;

    public ProgressOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.ProgressOffer, new Seller
        {
            WalletSource = "progress_offer", AnalyticsFeature = "progress_offer",
            ResultWindow = "UIPurchaseCompletedWindowProgressOffer", OnPaid = OnOfferBought,
        });
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.ProgressOffer, new ProgressOfferInLobby(this, facade).Show);
    }

    public bool isActive => proxyData.isActive;

    public bool isBought => proxyData.isBought;

    public Config config => proxyData.config;

    protected override string _savePath => GetPath("pro");

    /// <summary>
    /// The last consumed id is that of the current offer, so the order of the list matters; empty
    /// if there was none yet.
    /// </summary>
    private string BroadcastId => proxyData.consumedBroadcastIds.LastOrDefault("");

    /// <summary>Ends the offer if its time is over, and begins a new one if there is any for this player.</summary>
    public void RefreshActivation()
    {
        // Expiry comes first, because a new offer is looked for only when none is active. One call
        // can thus end one offer and begin the next, with a single save.
        var hasChanged = TryToDeactivateByTimer();
        if (!isActive && new ProgressOfferChoice(facade).Find(proxyData.consumedBroadcastIds) is var (broadcastId, found))
        {
            // A fresh record also clears the purchase, the counter, the collected indexes and the
            // window's cooldown; only the used ids carry over.
            data = new Data
            {
                consumedBroadcastIds = [.. proxyData.consumedBroadcastIds, broadcastId], config = found, activationDate = Now(), isActive = true,
            };
            hasChanged = true;
        }
        if (hasChanged)
            SaveAndSynchronize();
    }

    public void OnOneSecondHasPassed()
    {
        // Runs each second, so it saves and synchronizes only when the offer has really ended.
        if (TryToDeactivateByTimer())
            SaveAndSynchronize();
    }

    /// <summary>Keeps the offer while the player looks at it.</summary>
    public void BlockDeactivationByTimer() => _deactivationByTimerIsBlocked = true;

    public void UnblockDeactivationByTimer()
    {
        _deactivationByTimerIsBlocked = false;
        // Time may have run out while the block was on, so the check is made at once.
        OnOneSecondHasPassed();
    }

    public TimeSpan GetActivityTimeLeft()
    {
        var left = proxyData.activationDate.PlusHours(config.hoursOfActivity) - Now();
        // Never negative: started at 10:00 with 24 hours, at 11:00 the next day it gives zero, not
        // minus one hour.
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>
    /// An unset date means the window was not shown yet, so there is no cooldown. With 48 hours, a
    /// showing 47 hours ago still blocks, and one exactly 48 hours ago does not.
    /// </summary>
    public bool CheckIfWindowCooldownIsInProgress() =>
        proxyData.lastWindowShowDate != default && (Now() - proxyData.lastWindowShowDate).TotalHours < config.showWindowCooldownHours;

    public void ShowWindow()
    {
        SendNotification(ShowWindowNotification);
        proxyData.lastWindowShowDate = Now();
        SaveAndSynchronize();
    }

    public void Buy()
    {
        if (isBought)
            Ovrix.LogError("Offer has already bought", LogChannel);
        else
            SendNotification(InitializePaymentCommand.Name, GetPurchaseExecutorOrNull());
    }

    /// <summary>
    /// Builds a new executor on each call and does not return null. The payload carries the offer's
    /// id and configuration, so that OnOfferBought can honour this very offer even if another one
    /// runs by then.
    /// </summary>
    public PurchaseExecutor GetPurchaseExecutorOrNull() => new()
    {
        originalSku = config.sku, product = PurchasedProductType.ProgressOffer, source = "progress_offer", diamonds = config.diamondsForBuying,
        payload = new ProgressOfferPurchase { broadcastId = BroadcastId, config = config }.ToJson(),
        qeltRecommendationsOfferId = OfferId.ProgressOffer, qeltRecommendationsOfferWindow = OfferWindow.ProgressOffer,
        qeltRecommendationsOfferType = OfferType.Offer,
    };

    /// <summary>The rewards can be earned from now on, even if the time ran out during the purchase.</summary>
    public void OnOfferBought(PurchaseExecutor purchase)
    {
        // Without a payload, or with the id of the current offer, the purchase counts for the
        // offer held now. A different id means that another offer has taken its place since.
        if (purchase.payload.Length > 0 && purchase.payload.FromJson<ProgressOfferPurchase>() is var paid && paid.broadcastId != BroadcastId)
        {
            // The bought ladder must not be overwritten, so the paid one gives all its checkpoints
            // at once: 20, 30 and 50 make 100. The diamonds for buying are not in this sum, as the
            // executor carries them itself.
            if (isActive && isBought)
            {
                // There is room for one ladder of rewards; the second one is paid out.
                purchase.PayOut(
                    facade, paid.config.checkpoints.Sum(checkpoint => checkpoint.diamondsReward), "progress_offer",
                    AddCurrencyObjectId.ProgressOfferCheckpoint);
                return;
            }
            Replace(paid);
        }
        // A device that never had the offer knows of no rewards.
        if (config.checkpoints.Length == 0)
            return;
        // Sets both flags, since Replace leaves a record that is neither active nor bought, and an
        // expired offer is inactive too.
        proxyData.isActive = proxyData.isBought = true;
        Save();
        SendNotification(OnBought);
    }

    /// <summary>Called for each chapter that is read to its end.</summary>
    public void TryToIncreaseChaptersCounter()
    {
        // Chapters read before the purchase do not count.
        if (!isActive || !isBought)
            return;
        var before = GetUnblockedCheckpointsNum();
        proxyData.chaptersCounter++;
        Save();
        // With checkpoints at 3 and 5 chapters, the step from 2 to 3 raises the count from 0 to 1
        // and sends number 1. If one chapter opens several, only the highest is announced.
        if (GetUnblockedCheckpointsNum() > before)
            SendNotification(OnCheckpointUnblocked, Array.LastIndexOf(GetCheckpointStates(), CheckpointState.CanBeCollected) + 1);
    }

    public void CollectCheckpoint(int index)
    {
        // An index out of range yields Inactive, the enum's zero value, and so is refused here
        // instead of failing.
        if (!isBought || GetCheckpointStates().ElementAtOrDefault(index) != CheckpointState.CanBeCollected)
        {
            Ovrix.LogError(!isBought ? "Offer is not bought" : $"Checkpoint {index} cannot be collected", LogChannel);
            return;
        }
        var before = facade.GetPlayerMonetaryDataProxy().totalDiamonds;
        facade.ChangeTogether(() =>
        {
            // The key joins the offer's id and the index, so the rewards of different checkpoints
            // or offers are not taken for the same claim.
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, config.checkpoints[index].diamondsReward).ClaimOnce(
                facade, "progress_offer", AddCurrencyObjectId.ProgressOfferCheckpoint, $"progress_offer {BroadcastId} {index}", wasPurchased: true);
            proxyData.collectedCheckpointIndexes.Add(index);
            // Comparing counts is enough, because an index is added only while it can be
            // collected, hence once. The rewards may be taken in any order.
            if (proxyData.collectedCheckpointIndexes.Count == config.checkpoints.Length)
                Deactivate();
            Save();
        });
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        SendNotification(OnCheckpointCollected, index + 1);
        facade.FindRewardAnimationMediator()?.ShowDiamondRewardAnimation(before, facade.GetPlayerMonetaryDataProxy().totalDiamonds, null);
    }

    /// <summary>Of those that are not reached yet, only the first one is in progress.</summary>
    public CheckpointState[] GetCheckpointStates()
    {
        // New entries are Inactive, and without a purchase the loop does not run. For checkpoints
        // at 2, 4, 6 and 8 chapters, with 4 read and the first collected, the result is Collected,
        // CanBeCollected, IsInProgress, Inactive. Stopping at the first unreached one relies on
        // chaptersRequired rising along the array.
        var states = new CheckpointState[config.checkpoints.Length];
        for (var i = 0; isBought && i < states.Length; i++)
        {
            if (proxyData.collectedCheckpointIndexes.Contains(i))
                states[i] = CheckpointState.Collected;
            else if (proxyData.chaptersCounter >= config.checkpoints[i].chaptersRequired)
                states[i] = CheckpointState.CanBeCollected;
            else
            {
                states[i] = CheckpointState.IsInProgress;
                break;
            }
        }
        return states;
    }

    public int GetUnblockedCheckpointsNum() => GetCheckpointStates().Count(state => state == CheckpointState.CanBeCollected);

    public int GetCollectedDiamonds() => !isBought
        ? 0
        : config.diamondsForBuying + proxyData.collectedCheckpointIndexes.Sum(index => config.checkpoints[index].diamondsReward);

    protected override Data GetDefault() => new();

    /// <summary>
    /// A start date ahead of the clock would lengthen the offer, and such a show date would
    /// lengthen the cooldown.
    /// </summary>
    protected override void FitTimes(Data record, ClockChange change)
    {
        record.lastWindowShowDate = change.NotAhead(record.lastWindowShowDate);
        record.activationDate = change.NotAhead(record.activationDate);
    }

    protected override void Mend(Data record)
    {
        record.isActive &= RecordCheck.IsFine(record.config);
        // GetCollectedDiamonds uses these as array indexes and would throw on one outside the
        // checkpoints.
        record.collectedCheckpointIndexes.RemoveAll(index => index < 0 || index >= record.config.checkpoints.Length);
    }

    /// <summary>Puts an earlier offer that was paid in the place of the one that runs, which comes again afterwards.</summary>
    private void Replace(ProgressOfferPurchase paid)
    {
        // The paid id is taken out and put last, where BroadcastId reads it. The id of an active
        // offer is dropped so that it can be found again: with [a, b], b active and a paid, [a]
        // remains. If b is no longer active, it stays used: [b, a].
        var used = proxyData.consumedBroadcastIds.Where(id => id != paid.broadcastId && !(isActive && id == BroadcastId));
        data = new Data { consumedBroadcastIds = [.. used, paid.broadcastId], config = paid.config, activationDate = Now() };
    }

    private bool TryToDeactivateByTimer()
    {
        // A bought offer has no time limit; it ends with its last reward.
        if (!isActive || isBought || _deactivationByTimerIsBlocked || GetActivityTimeLeft() > TimeSpan.Zero)
            return false;
        Deactivate();
        return true;
    }

    private void Deactivate()
    {
        // The rest of the record stays, so the used id still keeps this offer from starting again.
        proxyData.isActive = false;
        SendNotification(OnDeactivated);
    }

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>
    /// Inactive has to stay 0, since new state arrays and lookups out of range rely on that
    /// default.
    /// </summary>
    public enum CheckpointState
    {
        /// <summary>Others come before it, or nothing is bought yet.</summary>
        Inactive = 0,
        IsInProgress = 1,
        CanBeCollected = 2,
        Collected = 3,
    }

    public sealed class CheckpointConfig : ICheckedRecord
    {
        /// <summary>
        /// Counted from the purchase and not from the previous checkpoint: 3 and 5 means two more
        /// chapters after the first reward.
        /// </summary>
        public int chaptersRequired;
        public int diamondsReward;

        public IEnumerable<string?> FindSlips() => [Slip.OfAmount(diamondsReward)];
    }

    [Broadcast("progress_offer")]
    public sealed class Config : ISoldRecord
    {
        public float showWindowCooldownHours = 48;

        /// <summary>How much more than in the shop there is for the money, as the window says; 0 has it reckoned.</summary>
        public int valuePercent;

        /// <summary>
        /// Compared with all chapters the player has ever played, unlike chaptersRequired.
        /// </summary>
        public int totalChaptersToActivate;
        public float hoursOfActivity;
        public int diamondsForBuying;
        public string sku = "";
        public CheckpointConfig[] checkpoints = [];

        public int TotalDiamonds => diamondsForBuying + checkpoints.Sum(checkpoint => checkpoint.diamondsReward);

        /// <summary>
        /// A comparison of 1.5 gives 50 percent, with fractions cut off. Without a known price it
        /// is 0.
        /// </summary>
        public int Bonus => valuePercent != 0 ? valuePercent
            : StoreProducts.PriceOf(sku) is { } price ? (int)(100 * (PurchaseExecutorsProxy.CompareWithShop(price, TotalDiamonds) - 1)) : 0;

        public IEnumerable<string?> FindSlips() =>
        [
            Slip.OfProduct(sku), Slip.OfHours(hoursOfActivity), Slip.OfAmount(diamondsForBuying),
            Slip.If(checkpoints.Length == 0, "there are no rewards (checkpoints)"),
        ];

        public string? FindOverprice() => Slip.OfPrice(sku, OfferGoods.Of(TotalDiamonds, keys: 0));

        public IEnumerable<string?> FindDoubts() => [Slip.OfOrder(checkpoints.Select(checkpoint => checkpoint.chaptersRequired), name: nameof(checkpoints))];
    }

    public sealed class Data : ICollectionRecord
    {
        [SaveStateProperty("progressOfferBroadcastIds")]
        public List<string> consumedBroadcastIds = [];

        [SaveStateProperty("progressOfferIsActive")]
        public bool isActive;

        [SaveStateProperty("progressOfferConfig")]
        public Config config = new();

        [SaveStateProperty("progressOfferCollectedCheckpointIndexes")]
        public List<int> collectedCheckpointIndexes = [];

        [SaveStateProperty("progressOfferIsBought")]
        public bool isBought;

        [SaveStateProperty("progressOfferChaptersCounter")]
        public int chaptersCounter;

        [SaveStateProperty("progressOfferLastWindowShowDate")]
        private long _lastWindowShowDateTicks;

        [SaveStateProperty("progressOfferActivationDate")]
        private long _activationDateTicks;

        public DateTime lastWindowShowDate
        {
            get => _lastWindowShowDateTicks.ToUtcDate();
            set => _lastWindowShowDateTicks = value.Ticks;
        }

        public DateTime activationDate
        {
            get => _activationDateTicks.ToUtcDate();
            set => _activationDateTicks = value.Ticks;
        }

        /// <summary>
        /// Two records hold the same offer when this text is equal; Add decides by it whether to
        /// merge them.
        /// </summary>
        public string Collection => $"progress_offer {consumedBroadcastIds.LastOrDefault("")}";

        public int Collected
        {
            // Gives access to the chapter counter, which Add does not merge itself when both
            // records hold the same offer.
            get => chaptersCounter;
            set => chaptersCounter = value;
        }

        public void Add(IGiftsRecord other)
        {
            var theirs = (Data)other;
            if (theirs.Collection != Collection)
            {
                // Different offers cannot be mixed, so the record with more used ids is taken
                // whole, 3 over 2. On a tie this one stays.
                if (theirs.consumedBroadcastIds.Count > consumedBroadcastIds.Count)
                    SaveStateDataConverter.Copy(theirs, this);
                return;
            }
            isBought |= theirs.isBought;
            // The union drops duplicates, [0, 1] and [1, 2] giving [0, 1, 2], which the count in
            // the next step depends on.
            collectedCheckpointIndexes = [.. collectedCheckpointIndexes.Union(theirs.collectedCheckpointIndexes)];
            // Must follow the union: if one device collected 0 and 1 and the other 2 of three
            // checkpoints, the offer is over although both still had it active.
            isActive = (isActive || theirs.isActive) && collectedCheckpointIndexes.Count < config.checkpoints.Length;
        }
    }
}
