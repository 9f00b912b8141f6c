using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// The egg hunt: eggs turn up while the player is about, and so many of them make a reward. It ends with its time or with its
/// last reward; what was reached and not collected by then is given all the same.
/// </summary>
public sealed class EasterOfferProxy : StorageFileProxy<EasterOfferVO>
{
    public const string Name = "EasterOfferProxy";
    public const string EasterSource = "Easter";

    public const string ShowEasterOfferWindow = "EasterOfferProxy.ShowEasterOfferWindow";
    public const string EasterOfferCompleted = "EasterOfferProxy.EasterOfferCompleted";
    public const string OnEggsAmountChanged = "EasterOfferProxy.OnEggsAmountChanged";

    /// <summary>Sent with the index of the checkpoint.</summary>
    public const string OnRewardClaimed = "EasterOfferProxy.OnRewardClaimed";

    /// <summary>Sent with the index of the highest one.</summary>
    public const string AnalyticsCheckpointReached = "EasterOfferProxy.AnalyticsCheckpointReached";

    private const string BroadcastType = "easter";

    public EasterOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        Eggs = new EasterEggs(this, facade);
        LoadOrReset();
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Easter, _ => new EasterInLobby(this, facade).Run());
    }

    /// <summary>The eggs that turn up.</summary>
    public EasterEggs Eggs { get; }

    public EasterConfig Config => proxyData.easterConfig ?? new EasterConfig();

    public bool IsActive => proxyData.easterIsActive && GetOfferTimeLeft() > TimeSpan.Zero && !IsLastRewardClaimed;

    public bool CanAddMoreEggs => IsActive && proxyData.easterEggsCollected < Config.GetEggsCapacity();

    /// <summary>Whether a reward waits to be collected.</summary>
    public bool RewardAvailable => proxyData.easterIsActive && FindWaitingCheckpoint() >= 0;

    protected override string _savePath => GetPath("easter");

    /// <summary>The hunt ends when the player's clocks show the time that the operator has given in UTC, wherever they are.</summary>
    private DateTime Now => facade.GetTimeServerProxy().GetLocalDateNow();

    private bool IsLastRewardClaimed => proxyData.easterCheckpointRewardsReceived is [.., true];

    public TimeSpan GetOfferTimeLeft() => proxyData.endDate - Now;

    /// <summary>Ends a hunt that is over, and begins one that the player has not had.</summary>
    /// <returns>Whether one has begun.</returns>
    public bool TryActivate()
    {
        EndIfOver();
        if (proxyData.easterIsActive || facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType).FirstOrDefault() is not { } broadcast
            || broadcast.id == proxyData.easterBroadcastId
            || !broadcast.TryToGetData(out var dates) || dates.endDate <= Now || !broadcast.TryParsePayload<EasterConfig>(out var config))
        {
            return false;
        }
        data = new EasterOfferVO
        {
            easterBroadcastId = broadcast.id, easterConfig = config, endDate = dates.endDate, easterIsActive = true,
            easterCheckpointRewardsReceived = new bool[config.checkpoints.Length],
        };
        SaveAndSynchronize();
        return true;
    }

    /// <summary>Called in each frame.</summary>
    public void OnTimePassed()
    {
        EndIfOver();
        if (IsActive)
            Eggs.Update();
    }

    /// <summary>Gives the lowest reward that waits.</summary>
    public void CollectReward()
    {
        if (!RewardAvailable)
            return;
        var checkpoint = FindWaitingCheckpoint();
        var items = facade.ChangeTogether(() => Give(checkpoint));
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        if (items.Count > 0)
            SendNotification(UIPurchaseCompletedWindowDefaultMediator.FreeItemsAdded, items);
        SendNotification(OnRewardClaimed, checkpoint);
        EndIfOver();
    }

    public void AddEggs(int amount)
    {
        var reached = GetHighestReachedCheckpoint();
        facade.ChangeTogether(() =>
        {
            proxyData.easterEggsCollected += amount;
            // The hunt may have ended while the egg's video was playing.
            if (!proxyData.easterIsActive)
                GiveAllThatWaits();
            Save();
        });
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant());
        SendNotification(OnEggsAmountChanged);
        if (GetHighestReachedCheckpoint() is var now && now != reached)
            SendNotification(AnalyticsCheckpointReached, now);
    }

    protected override EasterOfferVO GetDefault() => new();

    protected override void Mend(EasterOfferVO record)
    {
        record.easterIsActive &= record.easterConfig != null;
        if (!record.easterIsActive)
            return;
        Array.Resize(ref record.easterCheckpointRewardsReceived, record.easterConfig!.checkpoints.Length);
        // Two devices may have found more than there are.
        record.easterEggsCollected = Math.Min(record.easterEggsCollected, record.easterConfig.GetEggsCapacity());
    }

    /// <summary>Lets a hunt run on, too, that only a wrong clock has ended.</summary>
    private void EndIfOver()
    {
        proxyData.easterIsActive |= proxyData.easterConfig != null && GetOfferTimeLeft() > TimeSpan.Zero && !IsLastRewardClaimed;
        if (!proxyData.easterIsActive || IsActive || !(IsLastRewardClaimed || facade.GetTimeServerProxy().isKnown))
            return;
        facade.ChangeTogether(() =>
        {
            GiveAllThatWaits();
            proxyData.easterIsActive = false;
            SaveAndSynchronize();
        });
        Eggs.Stop();
        SendNotification(EasterOfferCompleted);
    }

    private int GetHighestReachedCheckpoint() => Array.FindLastIndex(Config.checkpoints, eggs => proxyData.easterEggsCollected >= eggs);

    private int FindWaitingCheckpoint()
    {
        var next = Array.IndexOf(proxyData.easterCheckpointRewardsReceived, false);
        return next <= GetHighestReachedCheckpoint() ? next : -1;
    }

    private void GiveAllThatWaits()
    {
        while (FindWaitingCheckpoint() is >= 0 and var checkpoint)
            Give(checkpoint);
    }

    /// <returns>What the player has got.</returns>
    private IReadOnlyList<PurchaseItemVO> Give(int checkpoint)
    {
        proxyData.easterCheckpointRewardsReceived[checkpoint] = true;
        Save();
        return [.. Config.checkpointRewards[checkpoint].rewards.Where((item, i) => item.ClaimOnce(
            facade, EasterSource, AddCurrencyObjectId.Easter,
            CurrencyTrackingProxy.NameGift(proxyData.endDate, $"{EasterSource} {checkpoint} {i}")))];
    }

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
