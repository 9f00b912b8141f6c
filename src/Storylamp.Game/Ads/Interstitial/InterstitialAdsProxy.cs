using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>
/// Advertisements that cover the screen: in the place of a rewarded video, and, where the operator wants that, before a chapter
/// for players who have never paid.
/// </summary>
[OperatorValue("inters_instead_of_rewarded_enabled", "Inters instead of rewarded", "On by default.", Form = typeof(bool), Default = "true")]
public sealed class InterstitialAdsProxy : AdProxy<IFullScreenAd>
{
    public const string Name = "InterstitialAdsProxy";

    /// <summary>The source of one that takes the place of a rewarded video.</summary>
    public const string RewardedReplacement = "RewardedReplacement";

    /// <summary>Sent with the <see cref="AdInfo"/> of the next one.</summary>
    public const string InterstitialAdLoaded = "InterstitialAdLoaded";

    /// <summary>Sent with the source for which it is shown, as are the next two.</summary>
    public const string OnInterstitialShown = "OnInterstitialShown";
    public const string OnInterstitialWatched = "OnInterstitialWatched";
    public const string OnInterstitialFailed = "OnInterstitialFailed";

    private const string BroadcastType = "ad_interstitial_config";
    private const string Channel = "InterstitialAds";

    private readonly AdPatience _patience;
    private string _source = "";
    private bool _isActive;
    private bool _isForcedForNonPayingPlayers;
    private bool _loadOnInit;
    private bool _isShowing;

    public InterstitialAdsProxy(IAdNetwork network, IFacade facade)
        : base(Name, network, facade)
    {
        _patience = new AdPatience(facade.host.Loop);
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.Interstitials, _ =>
        {
            RefreshInterstitialConfig();
            LoadInterstitialIfNeeded();
        });
    }

    public bool IsActive => _isActive;

    public bool IsReady => ad?.IsReady == true;

    /// <summary>Whether players who have never paid see one at the start of a chapter.</summary>
    public bool IsForced() =>
        _isActive && _isForcedForNonPayingPlayers && !facade.GetPlayerPlaythroughProgressProxy().HasBoughtSomething();

    public bool MayReplaceVideos() =>
        facade.GetRemoteConfigControllerMediator().GetBoolFromRemoteConfig("inters_instead_of_rewarded_enabled") != false;

    public void RefreshInterstitialConfig()
    {
        _isForcedForNonPayingPlayers = facade.GetABTestsProxy().Get<InterstitialAbTest>().IsActive()
            || facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType).Any();
        _isActive = _isForcedForNonPayingPlayers || MayReplaceVideos();
    }

    public void LoadInterstitialIfNeeded()
    {
        if (_isActive)
            LoadInterstitial();
    }

    /// <param name="source">For whom it is shown; who listens to its end is told.</param>
    /// <param name="placement">The part of the game, for the network.</param>
    public void ShowInterstitial(string source, string placement = "")
    {
        if (ad == null)
            return;
        (_source, _isShowing) = (source, true);
        _patience.Wait(AdPatience.SecondsToAppear, () => End(OnInterstitialFailed));
        ad.Show(placement);
    }

    public override void OnRemove()
    {
        _patience.End();
        if (_isShowing)
            facade.host.Loop.TimeScale = 1;
        base.OnRemove();
    }

    protected override IFullScreenAd Create(IAdNetwork network)
    {
        var interstitial = network.CreateInterstitial();
        interstitial.Loaded += info => SendNotification(InterstitialAdLoaded, info);
        interstitial.LoadFailed += error => Ovrix.LogWarning("Interstitial ad loading has failed, " + error.Description, Channel);
        interstitial.Displayed += OnDisplayed;
        interstitial.Closed += () => End(OnInterstitialWatched);
        interstitial.DisplayFailed += error =>
        {
            Ovrix.LogWarning($"Interstitial ad showing failed. Error {error.Code}:{error.Description}", Channel);
            End(OnInterstitialFailed);
        };
        return interstitial;
    }

    protected override void OnCreated(IFullScreenAd ad)
    {
        if (_loadOnInit)
            LoadInterstitial();
    }

    private void LoadInterstitial()
    {
        if (ad == null)
            _loadOnInit = true;
        else if (!ad.IsReady)
            ad.Load();
    }

    private void OnDisplayed()
    {
        if (!_isShowing)
            return;
        _patience.Wait(AdPatience.SecondsToEnd, () => End(OnInterstitialFailed));
        facade.host.Loop.TimeScale = 0;
        SendNotification(OnInterstitialShown, _source);
        facade.GetABTestsProxy().Get<InterstitialAbTest>().SendActivationEvent();
    }

    private void End(string outcome)
    {
        if (!_isShowing)
            return;
        _isShowing = false;
        _patience.End();
        facade.host.Loop.TimeScale = 1;
        LoadInterstitial();
        SendNotification(outcome, _source);
    }
}
