using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Saves up diamonds for what the player does. Reached checkpoints pay at once, the full bank is bought out. Other offers
/// suspend it: it then neither fills nor sells, but what was paid is always handed over.
/// </summary>
[Offer]
public sealed class PiggyBankProxy : StorageFileProxy<PiggyBankProxyVO>
{
    public const string Name = "PiggyBankProxy";
    public const string LogChannel = "Piggy bank";
    public const string DiamondsAdded = "PiggyBankDiamondsAddedNotification";
    public const string ShowCheckpoint = "PiggyBankShowCheckpointNotification";
    public const string ShowBuyout = "PiggyBankShowBuyoutNotification";
    public const string ShowFinalWindow = "PiggyBankShowFinalWindowNotification";
    public const string Purchased = "PiggyBankPurchasedNotification";
    public const string RewardClaimed = "PiggyBankRewardClaimedNotification";
    public const string BlockedByOtherOffer = "PiggyBankBlockedByOtherOfferNotification";
    public const string AnalyticsGained = "AnalyticsPiggyBankGained";
    public const string AnalyticsAddProgress = "AnalyticsPiggyBankAddProgress";
    public const string AnalyticsMilestone = "AnalyticsPiggyBankMilestone";
    public const string AnalyticsBuy = "AnalyticsPiggyBankBuy";

    private const string PurchaseSource = "piggybank_purchase";
    private const string PresentSource = "piggybank";

    private readonly HashSet<string> _blockers = [];

    public PiggyBankProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.PiggyBank, new Seller
        {
            WalletSource = "", AnalyticsFeature = "piggy_bank", ResultWindow = null,
            Title = bought => PurchaseItemVO.Type.Diamonds.ToAmount(facade, bought.piggyBankDiamonds),
        });
        facade.GetSellersProxy().Join(new PurchaseBonus { AddTo = ComeWith, OnPaid = HandOver, OnResultSeen = ShowIfBought });
        var lobby = new PiggyBankInLobby(this, facade);
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.PiggyBank, _ => RefreshPiggyBankStatus());
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.PiggyBankWindows, _ => lobby.LoadWindows());
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.PiggyBank, _ => lobby.Show());
    }

    public bool IsActive => HasBank && !IsBlockedByOtherOffer;

    public bool IsBlockedByOtherOffer => _blockers.Count > 0;

    /// <summary>Whether there is a bank, suspended or not.</summary>
    public bool HasBank => proxyData.piggyBankIsActive && proxyData.piggyBankConfig != null;

    protected override string _savePath => GetPath("pbank");

    private PiggyBankConfigVO Config => proxyData.piggyBankConfig ?? new PiggyBankConfigVO();

    public override void OnRegister() => facade.RegisterMediator(new PiggyBankMediator(this, facade));

    public override void OnRemove() => facade.RemoveMediatorIfExists(PiggyBankMediator.Name);

    /// <summary>Suspends the bank as long as an offer runs that goes by the name.</summary>
    public void SetBlockedBy(string offer, bool isBlocked)
    {
        var hasChanged = isBlocked ? _blockers.Add(offer) : _blockers.Remove(offer);
        if (hasChanged && IsBlockedByOtherOffer)
            SendNotification(BlockedByOtherOffer);
    }

    /// <summary>Starts a bank when there is none and the operators have a new one for this player.</summary>
    public void RefreshPiggyBankStatus()
    {
        if (HasBank || IsBlockedByOtherOffer || new PiggyBankChoice(facade).Find(proxyData.piggyBankBroadcastIds) is not { } found)
            return;
        proxyData.piggyBankBroadcastIds.Add(found.BroadcastId);
        proxyData.piggyBankId = found.BroadcastId;
        proxyData.piggyBankShouldHaveBonus = found.HasBonus;
        proxyData.piggyBankConfig = found.Config;
        proxyData.piggyBankIsActive = true;
        proxyData.currentPiggyBankDiamonds = 0;
        proxyData.checkpointRewardsReceived = new bool[found.Config.checkpoints.Length];
        proxyData.startDate = Now();
        Save();
        SendNotification(AnalyticsGained);
    }

    /// <summary>Puts in what the action is worth.</summary>
    /// <param name="rewardType">What the player did.</param>
    /// <param name="fullBookId">The book, when it was opened for the first time.</param>
    public void AddRewardFor(RewardType rewardType, string? fullBookId = null)
    {
        var isNewBook = rewardType == RewardType.NewBookOpened && proxyData.piggyBankNewBookIds.AddIfNotPresent(fullBookId ?? "");
        if (isNewBook)
            Save();
        if (!IsActive || (rewardType == RewardType.NewBookOpened && !isNewBook))
            return;
        if (rewardType is RewardType.PaidChoice or RewardType.PaidOutfit or RewardType.PaidHaircut
            && facade.GetBookPassesStorageProxy().GetActivePassOrNullForCurrentBook() != null)
            return;
        if (!Enum.IsDefined(rewardType))
        {
            Ovrix.LogWarning($"Unknown reward type {rewardType}", LogChannel);
            return;
        }
        AddDiamonds(Config.GetReward(rewardType));
        SendNotification(AnalyticsAddProgress, rewardType);
    }

    public void AddDiamonds(int amount)
    {
        if (!IsActive || IsFull())
            return;
        var before = proxyData.currentPiggyBankDiamonds;
        proxyData.currentPiggyBankDiamonds = Math.Clamp(Amounts.Add(before, amount), 0, Config.totalSize);
        Save();
        SendNotification(DiamondsAdded, amount);
        for (var i = 0; i < Config.checkpoints.Length; i++)
        {
            if (before < Config.checkpoints[i] && Config.checkpoints[i] <= proxyData.currentPiggyBankDiamonds)
                SendMilestone(i + 1);
        }
        if (IsFull())
            SendMilestone(Config.checkpoints.Length + 1);
    }

    /// <summary>The lowest reached checkpoint that has not paid yet; -1 when there is none.</summary>
    public int GetAvailableCheckpointId()
    {
        var lowest = Array.IndexOf(proxyData.checkpointRewardsReceived, false);
        return IsActive && lowest >= 0 && lowest < Config.checkpoints.Length
            && Config.checkpoints[lowest] <= proxyData.currentPiggyBankDiamonds ? lowest : -1;
    }

    public void ClaimAvailableCheckpointReward()
    {
        if (GetAvailableCheckpointId() is >= 0 and var checkpoint)
            ClaimCheckpointReward(checkpoint);
    }

    public void ClaimCheckpointReward(int checkpoint)
    {
        if (checkpoint < 0 || checkpoint != GetAvailableCheckpointId())
        {
            Ovrix.LogError($"Checkpoint {checkpoint} isn't available yet", LogChannel);
            return;
        }
        facade.ChangeTogether(() =>
        {
            PayPresent(checkpoint);
            proxyData.checkpointRewardsReceived[checkpoint] = true;
            Save();
        });
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>Shows the checkpoint that can be claimed, or else offers the full bank.</summary>
    public void ShowPiggyBankCurrentMilestoneIfNeeded()
    {
        if (GetAvailableCheckpointId() is >= 0 and var checkpoint)
            SendNotification(ShowCheckpoint, checkpoint);
        else if (PiggyBankPurchaseAvailable() && !facade.HasMediator(UIPiggyBankBuyoutWindowMediator.Name))
            facade.host.Loop.Start(LoadAndShowBuyoutWindow);
    }

    public async Task LoadAndShowBuyoutWindow()
    {
        await facade.LoadWindow("UIPiggyBankBuyoutWindow", UIPiggyBankBuyoutWindowMediator.Name);
        SendNotification(ShowBuyout);
    }

    public bool PiggyBankPurchaseAvailable() => IsActive && IsFull() && !IsPiggyBankPurchased();

    /// <summary>Whether the full bank comes with the product as a bonus.</summary>
    public bool PiggyBankPurchaseAvailable(string sku) => PiggyBankPurchaseAvailable() && ShouldHaveBonus() && ContainsSku(sku);

    /// <summary>Whether the bank comes with the product: with the one that its own window sells, and with those that are listed.</summary>
    public bool ContainsSku(string sku) => sku == GetPurchaseSku() || Config.purchasingSkus.Contains(sku);

    /// <summary>
    /// Hands over a full bank that was paid: it waits to be collected. If the bank is gone by now, as after a change of
    /// devices, its diamonds come at once.
    /// </summary>
    public void PurchasePiggyBank(PurchaseExecutor bought)
    {
        if (!HasBank || !IsFull() || IsPiggyBankPurchased())
        {
            bought.PayOut(facade, bought.piggyBankDiamonds, PurchaseSource, AddCurrencyObjectId.Purchase);
            return;
        }
        proxyData.piggyBankPurchased = true;
        Save();
        SendNotification(Purchased);
        SendNotification(AnalyticsBuy, bought.source);
    }

    public bool IsPiggyBankPurchased() => HasBank && proxyData.piggyBankPurchased;

    /// <summary>What the bought bank pays: all that is in it, and the presents of checkpoints that nobody has taken yet.</summary>
    public int GetDiamondsToCollect() =>
        FindOpenPresents().Select(checkpoint => Config.checkpointRewards[checkpoint]).Aggregate(GetTotalPiggyBankSize(), Amounts.Add);

    /// <summary>Gives the player the diamonds of the bought bank, with which it ends.</summary>
    public bool TryClaimPiggyBankReward()
    {
        if (!IsPiggyBankPurchased())
            return false;
        var diamonds = GetDiamondsToCollect();
        facade.ChangeTogether(() =>
        {
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, GetTotalPiggyBankSize()).ClaimOnce(
                facade, PurchaseSource, AddCurrencyObjectId.Purchase, $"{PurchaseSource} {proxyData.piggyBankId}", wasPurchased: true);
            foreach (var checkpoint in FindOpenPresents())
                PayPresent(checkpoint);
            ResetPiggyBank();
        });
        SendNotification(RewardClaimed, diamonds);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        return true;
    }

    /// <summary>Ends the bank. The next one needs a new broadcast.</summary>
    public void ResetPiggyBank()
    {
        proxyData.piggyBankIsActive = proxyData.piggyBankPurchased = false;
        proxyData.piggyBankConfig = null;
        proxyData.piggyBankId = "";
        proxyData.currentPiggyBankDiamonds = 0;
        proxyData.checkpointRewardsReceived = [];
        Save();
    }

    public bool IsFull() => proxyData.currentPiggyBankDiamonds >= GetTotalPiggyBankSize();

    public int GetCollectedDiamondsCount() => proxyData.currentPiggyBankDiamonds;

    public int GetTotalPiggyBankSize() => Config.totalSize;

    public string GetPurchaseSku() => Config.defaultPurchaseSku ?? "";

    public string GetPiggyBankId() => proxyData.piggyBankId;

    /// <summary>Whether the bank comes on top of a purchase in the shop; otherwise it is a product of its own.</summary>
    public bool ShouldHaveBonus() => proxyData.piggyBankShouldHaveBonus;

    public bool IsTutorialCompleted() => proxyData.completedPiggyBankTutorial;

    /// <summary>Whether the player has not been told yet what the bank is.</summary>
    public bool IsIntroductionDue() => IsActive && !IsPiggyBankPurchased()
        && !(IsTutorialCompleted() && facade.GetPlayerPlaythroughProgressProxy().IsPromoWindowViewed(GetPiggyBankId()));

    public int GetDaysSinceStart() => (Now() - proxyData.startDate).Days;

    protected override PiggyBankProxyVO GetDefault() => new();

    protected override void FitTimes(PiggyBankProxyVO record, ClockChange change) =>
        record.startDate = change.NotAhead(record.startDate);

    protected override void Mend(PiggyBankProxyVO record)
    {
        if (record.piggyBankConfig is not { } config)
            return;
        config.totalSize = Math.Max(config.totalSize, 1);
        Array.Resize(ref config.checkpointRewards, config.checkpoints.Length);
        Array.Resize(ref record.checkpointRewardsReceived, config.checkpoints.Length);
        record.currentPiggyBankDiamonds = Math.Clamp(record.currentPiggyBankDiamonds, 0, config.totalSize);
    }

    private void ComeWith(PurchaseExecutor purchase)
    {
        if (PiggyBankPurchaseAvailable(purchase.GetSkuWithMultiplier(facade)) || PiggyBankPurchaseAvailable(purchase.originalSku))
            purchase.piggyBankDiamonds = GetTotalPiggyBankSize();
    }

    private void HandOver(PurchaseExecutor bought)
    {
        if (bought.piggyBankDiamonds > 0)
            PurchasePiggyBank(bought);
    }

    private void ShowIfBought(PurchaseExecutor bought)
    {
        if (bought.piggyBankDiamonds > 0 && IsPiggyBankPurchased())
            SendNotification(ShowFinalWindow);
    }

    /// <summary>A checkpoint may have none.</summary>
    private void PayPresent(int checkpoint)
    {
        if (Config.checkpointRewards[checkpoint] > 0)
        {
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, Config.checkpointRewards[checkpoint]).ClaimOnce(
                facade, PresentSource, AddCurrencyObjectId.PiggyBankCheckpoint, $"{PresentSource} {proxyData.piggyBankId} {checkpoint}");
        }
    }

    private IEnumerable<int> FindOpenPresents() => Enumerable.Range(0, Config.checkpoints.Length)
        .Where(i => !proxyData.checkpointRewardsReceived[i] && Config.checkpoints[i] <= proxyData.currentPiggyBankDiamonds);

    private void SendMilestone(int number) => SendNotification(AnalyticsMilestone, new AnalyticsPiggyBankMilestoneVO(number, GetDaysSinceStart()));

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();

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
