using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Lets eggs turn up, one at a time, and the player catch them. For some, one watches a video and gets more than the egg.
/// The next one's time is forgotten with the game's end.
/// </summary>
public sealed class EasterEggs(EasterOfferProxy hunt, IFacade facade)
{
    public const string AdPlacement = "Easter";

    /// <summary>Sent with whether the egg is one with a video.</summary>
    public const string OnQuickTimeEventStarted = "EasterOfferProxy.OnQuickTimeEventStarted";

    /// <summary>Sent when the egg is gone, in whatever way.</summary>
    public const string OnQuickTimeEventFinished = "EasterOfferProxy.OnQuickTimeEventFinished";

    private bool _isWithVideo;

    /// <summary>When the egg came, or when the next one is due.</summary>
    private DateTime _startTime = DateTime.MaxValue;

    public bool IsEggThere { get; private set; }

    /// <summary>No egg comes over a loading screen.</summary>
    public bool IsLoading { get; private set; }

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>From 1, when the egg has just come, to 0.</summary>
    public double GetNormalizedTimeLeft() =>
        IsEggThere ? Math.Clamp(1 - (Now - _startTime).TotalSeconds / hunt.Config.visibleSeconds, 0, 1) : 0;

    /// <summary>Sets the time of the next egg, unless there is one.</summary>
    public void Schedule()
    {
        if (!IsEggThere)
            _startTime = Now.AddSeconds(facade.host.Random.Next(hunt.Config.minFrequency, Math.Max(hunt.Config.maxFrequency, hunt.Config.minFrequency)));
    }

    /// <summary>The hunt is over.</summary>
    public void Stop()
    {
        if (IsEggThere)
            TakeAway();
        IsLoading = false;
        _startTime = DateTime.MaxValue;
    }

    /// <summary>Called in each frame of the hunt.</summary>
    public void Update()
    {
        if (IsEggThere)
        {
            if (GetNormalizedTimeLeft() <= 0)
                TakeAway();
        }
        else if (Now >= _startTime && hunt.CanAddMoreEggs)
        {
            if (IsLoading)
                Schedule();
            else
                Show();
        }
    }

    public void OnLoadscreenShown()
    {
        IsLoading = true;
        if (IsEggThere)
            TakeAway();
    }

    public void OnLoadscreenHidden() => IsLoading = false;

    public void Catch()
    {
        if (!IsEggThere)
            return;
        IsEggThere = false;
        _startTime = DateTime.MaxValue;
        facade.SendNotification(OnQuickTimeEventFinished);
        if (!_isWithVideo)
            OnCaught();
        else if (facade.FindRewardedVideos() is { } videos)
            videos.WatchRewardedAd(OnVideoWatched, AdPlacement);
        else
            OnVideoWatched(VideoAdResult.UNAVAILABLE);
    }

    /// <summary>For developers.</summary>
    public void LetComeIn(TimeSpan time)
    {
        if (hunt.IsActive && !IsEggThere)
            _startTime = Now + time;
    }

    private void Show()
    {
        IsEggThere = true;
        _isWithVideo = facade.FindRewardedVideos()?.IsAvailable() == true && facade.host.Random.NextSingle() < hunt.Config.adProbability;
        facade.SendNotification(OnQuickTimeEventStarted, _isWithVideo);
    }

    private void TakeAway()
    {
        IsEggThere = false;
        Schedule();
        facade.SendNotification(OnQuickTimeEventFinished);
    }

    /// <summary>Who has tried to watch it gets the egg, and who has watched it the bonus, too.</summary>
    private void OnVideoWatched(VideoAdResult result)
    {
        if (result == VideoAdResult.REWARDED)
            DrawBonus().ClaimAndShow(facade, EasterOfferProxy.EasterSource, AddCurrencyObjectId.EasterQte, note: OnCaught);
        else if (result == VideoAdResult.SKIPPED)
            Schedule();
        else
            OnCaught();
    }

    private void OnCaught()
    {
        hunt.AddEggs(1);
        Schedule();
    }

    private PurchaseItemVO DrawBonus()
    {
        var chance = hunt.Config.qteAdKeysRandom.ChanceFor(facade.GetPlayerMonetaryDataProxy().keys);
        return facade.host.Random.NextSingle() < chance
            ? new PurchaseItemVO(PurchaseItemVO.Type.Keys, hunt.Config.qteAdKeysAmount)
            : new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, hunt.Config.qteAdDiamondsAmount);
    }
}
