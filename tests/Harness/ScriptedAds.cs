/*
 * Records the order of consent, segment and start calls in Heard, and raises Impression only when
 * the test calls Earn. The game gets the same two ad objects that the test holds, so what the test
 * does to Video or Interstitial reaches the game's handlers.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Harness;

/// <summary>An advertising network that does only what the test says.</summary>
internal sealed class ScriptedAds : IAdNetwork
{
    public event Action? Started;

    public event Action<AdInfo>? Impression;

    public event Action<AdEvent>? Happened { add { } remove { } }

    public ScriptedAd Video { get; } = new();

    public ScriptedAd Interstitial { get; } = new();

    public bool IsStarted { get; private set; }

    public List<string> Heard { get; } = [];

    public void SetConsent(bool hasAccepted) => Heard.Add($"consent {hasAccepted}");

    public void SetSegment(string name) => Heard.Add(name);

    public void Start()
    {
        Heard.Add("start");
        // True before the event, so that a handler of Started which asks already sees it.
        IsStarted = true;
        Started?.Invoke();
    }

    public void Earn(AdInfo info) => Impression?.Invoke(info);

    public IFullScreenAd CreateRewardedVideo() => Video;

    public IFullScreenAd CreateInterstitial() => Interstitial;

    public IBannerAd CreateBanner() => throw new NotSupportedException();
}
