using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>Diamonds for watching videos: some of them each day, with a pause before each, and one now and then for who lacks a few.</summary>
public sealed class AdsShowSaveDataProxy : StorageFileProxy<AdsShowSaveDataVO>
{
    public const string Name = "AdsShowSaveDataProxy";

    /// <summary>Sent when a new day has begun.</summary>
    public const string OnAdsRemainingsReset = "OnAdsRemainingsReset";

    private const string Placement = "AdsWindow";
    private const string Source = "ad_reward";

    public AdsShowSaveDataProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetServicesStepsProxy().Join(ServicesStep.Ads, _ => RefreshAdsConfig());
    }

    public AdsConfig adsConfig { get; private set; } = AdsConfig.GetDefault();

    public InstantAdsOfferConfigVO instantAdsOfferConfig { get; private set; } = new();

    protected override string _savePath => GetPath("ads_show", "adsshow");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>An experiment's videos come before those of a broadcast.</summary>
    public void RefreshAdsConfig()
    {
        adsConfig = Usable(facade.GetABTestsProxy().Get<AdsConfigAbTest>().config?.adsConfig)
            ?? Usable(Read<AdsConfig>(AdsConfig.BroadcastType))
            ?? AdsConfig.GetDefault();
        instantAdsOfferConfig = Read<InstantAdsOfferConfigVO>(InstantAdsOfferConfigVO.BroadcastType) ?? new InstantAdsOfferConfigVO();
    }

    public int GetTotalAvailableAdsCount() => adsConfig.stages.Length;

    public int GetWatchedCount() => proxyData.lastAdsShowCount;

    public int GetRemaining() => GetTotalAvailableAdsCount() - GetWatchedCount();

    /// <summary>What the next video pays, in diamonds.</summary>
    public int GetCurrentAdsReward() => CurrentStage().reward;

    /// <summary>Whether a video would be rewarded at this moment. The first of a day always is.</summary>
    public bool CanWatchRightNow() =>
        GetRemaining() > 0 && (GetWatchedCount() == 0 || !GetRemainingTimeTillNextWatch().IsPositive());

    public TimeSpan GetRemainingTimeTillNextWatch() =>
        (GetRemaining() > 0 ? proxyData.lastDate.AddSeconds(CurrentStage().cooldown) : GetResetTimeUtc()) - Now;

    /// <summary>The player's own midnight after the last video.</summary>
    public DateTime GetResetTimeUtc() =>
        proxyData.lastDate == default ? default : facade.host.Clock.LocalTimeZone.GetStartOfDay(proxyData.lastDate, daysLater: 1);

    public void RefreshRemaining()
    {
        if (GetWatchedCount() == 0 || Now < GetResetTimeUtc())
            return;
        (proxyData.countOfEndedDay, proxyData.endOfDay) = (GetWatchedCount(), GetResetTimeUtc());
        ClearRemaining();
    }

    public void ClearRemaining()
    {
        proxyData.lastAdsShowCount = 0;
        Save();
        SendNotification(OnAdsRemainingsReset);
    }

    public void WatchRewardedAd() => facade.WatchVideo(OnVideoWatched, Placement);

    /// <summary>How many times today a video may still pay what the player lacks.</summary>
    public int GetAvailableInstantAdsCount() => instantAdsOfferConfig.availableCount - InstantAdsToday();

    public int GetInstantAdsOfferReward() => instantAdsOfferConfig.reward;

    /// <summary>Whether a video is to be offered for these missing diamonds: to players who have never paid.</summary>
    public bool CanInstantAdsMakeUpFor(int missingDiamonds) =>
        GetInstantAdsOfferReward() >= missingDiamonds && GetAvailableInstantAdsCount() > 0
        && facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup() == 0;

    public void IncrementInstantAdsOfferShownCount()
    {
        proxyData.lastInstantAdsOfferShownCount = InstantAdsToday() + 1;
        proxyData.lastInstantAdsOfferDate = Now;
        Save();
    }

    protected override AdsShowSaveDataVO GetDefault() => new();

    protected override void FitTimes(AdsShowSaveDataVO record, ClockChange change)
    {
        if (change.TakesBackEnd(record.endOfDay))
        {
            record.lastAdsShowCount = Math.Max(record.lastAdsShowCount, record.countOfEndedDay);
            record.endOfDay = default;
        }
        record.lastDate = change.NotAhead(record.lastDate);
        record.lastInstantAdsOfferDate = change.NotAhead(record.lastInstantAdsOfferDate);
    }

    private static AdsConfig? Usable(AdsConfig? config) => config?.stages is { Length: > 0 } ? config : null;

    private T? Read<T>(string broadcastType) where T : class =>
        facade.GetBroadcastsProxy().GetBroadcasts(broadcastType).FirstOrDefault() is { } broadcast
        && broadcast.TryParsePayload<T>(out var payload) ? payload : null;

    private AdsStageConfig CurrentStage() => adsConfig.stages[Math.Clamp(GetWatchedCount(), 0, adsConfig.stages.Length - 1)];

    private int InstantAdsToday() => Now.Date > proxyData.lastInstantAdsOfferDate.Date ? 0 : proxyData.lastInstantAdsOfferShownCount;

    private void OnVideoWatched(VideoAdResult result) =>
        result.TryPayDiamonds(facade, GetCurrentAdsReward(), Source, AddCurrencyObjectId.AdReward, () =>
        {
            proxyData.lastAdsShowCount++;
            proxyData.lastDate = Now;
            Save();
        });
}
