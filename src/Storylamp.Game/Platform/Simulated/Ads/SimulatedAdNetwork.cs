/*
 * Plays the part of an ad network inside the game. The ads it creates get Describe as a function,
 * to ask for their details when they need them, and tell what happens to them through Report,
 * which passes it on as Happened and Impression.
 */
namespace Storylamp.Game.Platform;

/// <summary>Advertises the game's own books. The player decides whether a video is watched or skipped.</summary>
internal sealed class SimulatedAdNetwork(GameHost host, QeltDoOnMainThread mainThread, bool isForPlayers) : IAdNetwork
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

    /// <summary>
    /// Read only when Describe runs, so a new segment also reaches ads created earlier but not yet
    /// described.
    /// </summary>
    public void SetSegment(string name) => _segment = name;

    /// <summary>
    /// The check is made on the main thread together with the change, so a second call does not
    /// raise Started again.
    /// </summary>
    public void Start() => mainThread.Execute(() =>
    {
        if (IsStarted)
            return;
        IsStarted = true;
        Started?.Invoke();
    });

    public IFullScreenAd CreateRewardedVideo() => new SimulatedFullScreenAd(
        host, mainThread, () => Describe("rewarded_video", VideoRevenue), Report, isRewarded: true, isForPlayers);

    public IFullScreenAd CreateInterstitial() => new SimulatedFullScreenAd(
        host, mainThread, () => Describe("interstitial", InterstitialRevenue), Report, isRewarded: false, isForPlayers);

    public IBannerAd CreateBanner() => new SimulatedBanner(host);

    private void Report(AdEvent ad)
    {
        // Listeners hear of the opening before its impression; an Opened event must carry its
        // Info.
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
