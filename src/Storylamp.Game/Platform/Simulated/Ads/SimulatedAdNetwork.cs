namespace Storylamp.Game.Platform;

/// <summary>Advertises the game's own books. The player decides whether a video is watched, skipped or fails.</summary>
internal sealed class SimulatedAdNetwork(GameHost host, QeltDoOnMainThread mainThread) : IAdNetwork
{
    // Videos earn more, so that no interstitial takes the place of one that is ready.
    private const double VideoRevenue = 0.012;
    private const double InterstitialRevenue = 0.004;

    private string _segment = "";

    public event Action? Started;

    public event Action<AdInfo>? Impression;

    public event Action<AdEvent>? Happened;

    public bool IsStarted { get; private set; }

    public void SetConsent(bool hasAccepted)
    {
    }

    public void SetSegment(string name) => _segment = name;

    public void Start() => mainThread.Execute(() =>
    {
        if (IsStarted)
            return;
        IsStarted = true;
        Started?.Invoke();
    });

    public IFullScreenAd CreateRewardedVideo() => new SimulatedFullScreenAd(
        host, mainThread, () => Describe("rewarded_video", VideoRevenue), Report, isRewarded: true);

    public IFullScreenAd CreateInterstitial() => new SimulatedFullScreenAd(
        host, mainThread, () => Describe("interstitial", InterstitialRevenue), Report, isRewarded: false);

    public IBannerAd CreateBanner() => new SimulatedBanner(host);

    private void Report(AdEvent ad)
    {
        Happened?.Invoke(ad);
        if (ad.Kind == AdEventKind.Opened)
            Impression?.Invoke(ad.Info!);
    }

    private AdInfo Describe(string unit, double revenue) => new()
    {
        auctionId = Guid.NewGuid().ToString(),
        adUnit = unit,
        segmentName = _segment,
        adNetwork = "simulated",
        instanceName = unit,
        revenue = revenue,
        precision = "EXACT",
    };
}
