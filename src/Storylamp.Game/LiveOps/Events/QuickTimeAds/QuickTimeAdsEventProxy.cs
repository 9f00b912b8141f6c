using Storylamp.Engine.Records;
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// A video for a small prize that is offered for a few seconds of a chapter. The pause until the next one passes only while
/// the player reads.
/// </summary>
public sealed class QuickTimeAdsEventProxy : StorageFileProxy<QuickTimeAdsEventProxy.State>
{
    public const string Name = "QuickTimeAdsEventProxy";
    public const string QteAdsPlacement = "QTE";

    /// <summary>Sent with the seconds for which it is offered.</summary>
    public const string OnQuickTimeAdsEventStarted = "OnQuickTimeAdsEventStarted";

    /// <summary>Sent when it ends without a prize.</summary>
    public const string OnQuickTimeAdsEventFinished = "OnQuickTimeAdsEventFinished";

    /// <summary>Sent with the amount of the prize.</summary>
    public const string OnQuickTimeAdsEventRewardAwarded = "OnQuickTimeAdsEventRewardAwarded";

    private const string Source = "qte";

    private Config _config = new();
    private bool _isInChapter;

    public QuickTimeAdsEventProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    /// <summary>Whether the operator has switched it on.</summary>
    public bool IsAvailable { get; private set; }

    protected override string _savePath => GetPath("qtae");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    public override void OnRegister() => facade.RegisterMediator(new QuickTimeAdsEventMediator(facade));

    public override void OnRemove() => facade.RemoveMediator(QuickTimeAdsEventMediator.Name);

    public void RefreshConfig()
    {
        var config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<Config?>("quick_time_ads_event", null);
        IsAvailable = config != null;
        _config = config ?? new Config();
    }

    public void StartStatusUpdate()
    {
        _isInChapter = true;
        if (proxyData.lastFinished == default)
            StartCooldown();
    }

    public void StopStatusUpdate()
    {
        _isInChapter = false;
        if (proxyData.quickTimeEventActive)
            End();
        else
            Save();
    }

    /// <summary>Called each second.</summary>
    public void RefreshEventStatus()
    {
        if (!_isInChapter)
            return;
        if (proxyData.quickTimeEventActive)
        {
            if (!GetTimeLeft().IsPositive())
                End();
        }
        else if (proxyData.quickTimeEventCooldown > 0)
        {
            proxyData.quickTimeEventCooldown--;
        }
        else if (facade.FindRewardedVideos()?.IsAvailable(QteAdsPlacement) == true)
        {
            StartEvent();
        }
    }

    public RewardType GetRewardType() => proxyData.quickTimeEventRewardType;

    /// <summary>One that begins in the future, by a clock that was put back since, is over as well.</summary>
    public TimeSpan GetTimeLeft() => TimeSpan.FromSeconds(_config.lifeTime) - (Now - proxyData.started).Duration();

    /// <summary>From 1 at the start to 0 at the end.</summary>
    public double GetNormalizedTimeLeft() => Math.Clamp(GetTimeLeft().TotalSeconds / Math.Max(_config.lifeTime, 1), 0, 1);

    public void WatchAds() => facade.WatchVideo(OnVideoWatched, QteAdsPlacement);

    protected override State GetDefault() => new();

    protected override void FitTimes(State record, ClockChange change)
    {
        record.lastFinished = change.NotAhead(record.lastFinished);
        record.started = change.NotAhead(record.started);
    }

    private void StartEvent()
    {
        var chance = _config.keysRandom.ChanceFor(facade.GetPlayerMonetaryDataProxy().keys);
        proxyData.quickTimeEventRewardType = facade.host.Random.NextSingle() < chance ? RewardType.Keys : RewardType.Diamonds;
        proxyData.started = Now;
        proxyData.quickTimeEventActive = true;
        Save();
        SendNotification(OnQuickTimeAdsEventStarted, _config.lifeTime);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant());
    }

    private void End()
    {
        StartCooldown();
        SendNotification(OnQuickTimeAdsEventFinished);
    }

    private void StartCooldown()
    {
        proxyData.quickTimeEventActive = false;
        proxyData.lastFinished = Now;
        proxyData.quickTimeEventCooldown = facade.host.Random.Next(_config.minFrequency, Math.Max(_config.maxFrequency, _config.minFrequency));
        Save();
    }

    /// <summary>Who has watched it to the end gets the prize, even if the time has run out meanwhile.</summary>
    private void OnVideoWatched(VideoAdResult result)
    {
        if (result != VideoAdResult.REWARDED)
            return;
        var type = GetRewardType();
        var before = facade.GetBalance(type);
        facade.ChangeTogether(() =>
        {
            Pay(type);
            StartCooldown();
        });
        var after = facade.GetBalance(type);
        if (type == RewardType.Keys)
            facade.FindRewardAnimation(type)?.Show(before, after, null);
        else
            facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(before, after, null);
        SendNotification(OnQuickTimeAdsEventRewardAwarded, after - before);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private void Pay(RewardType type)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        if (type == RewardType.Keys)
            wallet.AddKeysWithSubscriptionBonus(_config.keysAmount, Source, AddCurrencyObjectId.QuickTimeAd);
        else if (type == RewardType.Diamonds)
            wallet.AddDiamondsWithSubscriptionBonus(_config.diamondsAmount, Source, AddCurrencyObjectId.QuickTimeAd);
        else
            Ovrix.LogError($"Cannot handle reward type {type}");
    }

    [OperatorValue("quick_time_ads_event", "QTE enabled")]
    public sealed class Config : ICheckedRecord
    {
        /// <summary>The least seconds of reading between two of them.</summary>
        public int minFrequency = 900;

        /// <summary>The pause is shorter than this.</summary>
        public int maxFrequency = 1800;

        /// <summary>The seconds for which it is offered.</summary>
        public int lifeTime = 15;
        public int diamondsAmount = 1;
        public int keysAmount = 1;
        public RandomConfig keysRandom = new() { threshold = 1, chanceBeforeThreshold = 0.5f, chanceAfterThreshold = 0.3f };

        public IEnumerable<string?> FindSlips() =>
        [
            Slip.If(minFrequency < 0, $"a pause cannot last {minFrequency} seconds (minFrequency)"),
            Slip.OfHours(lifeTime / 3600.0, nameof(lifeTime)), Slip.OfAmount(diamondsAmount), Slip.OfAmount(keysAmount),
        ];

        public IEnumerable<string?> FindDoubts() =>
            [Slip.If(minFrequency > maxFrequency, "the least pause is longer than the longest (minFrequency, maxFrequency)")];
    }

    /// <summary>How likely the prize is a key: it depends on whether the player has more than a number of them.</summary>
    public sealed class RandomConfig : ICheckedRecord
    {
        public int threshold;
        public float chanceBeforeThreshold;
        public float chanceAfterThreshold;

        public float ChanceFor(int keys) => keys > threshold ? chanceAfterThreshold : chanceBeforeThreshold;

        public IEnumerable<string?> FindDoubts() => [Slip.OfChance(chanceBeforeThreshold), Slip.OfChance(chanceAfterThreshold)];
    }

    public sealed class State
    {
        [SaveStateProperty]
        public bool quickTimeEventActive;

        /// <summary>Seconds in chapters until the next one. It changes all the time, so it alone is no reason for an upload.</summary>
        [SaveStateProperty(willNotTriggerPartialRequests: true)]
        public int quickTimeEventCooldown;

        [SaveStateProperty]
        public RewardType quickTimeEventRewardType;

        [SaveStateProperty("last_finished_qte_date")]
        private long _lastFinished;

        [SaveStateProperty("started_qte_date")]
        private long _started;

        public DateTime lastFinished
        {
            get => _lastFinished.ToUtcDate();
            set => _lastFinished = value.Ticks;
        }

        public DateTime started
        {
            get => _started.ToUtcDate();
            set => _started = value.Ticks;
        }
    }
}
