namespace Storylamp.Game.Platform;

/// <summary>Brings advertisements, once it was started. All its events, and those of its advertisements, come on the main thread.</summary>
public interface IAdNetwork
{
    event Action? Started;

    /// <summary>An advertisement was seen, and has earned something.</summary>
    event Action<AdInfo>? Impression;

    /// <summary>Tells of every video and interstitial, whichever part of the game shows it.</summary>
    event Action<AdEvent>? Happened;

    bool IsStarted { get; }

    /// <summary>Tells whether the player accepted personalised advertising; it may be said again at any time.</summary>
    void SetConsent(bool hasAccepted);

    /// <summary>Puts the player among others who earn as much.</summary>
    void SetSegment(string name);

    void Start();

    /// <summary>Makes an advertisement that rewards who watches it to its end.</summary>
    IFullScreenAd CreateRewardedVideo();

    IFullScreenAd CreateInterstitial();

    IBannerAd CreateBanner();
}
