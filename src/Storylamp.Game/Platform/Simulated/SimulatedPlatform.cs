using Storylamp.Game.Sync;

namespace Storylamp.Game.Platform;

/// <summary>Stands in for the services that a publisher would provide. What they remember lies in the game's data folder.</summary>
public static class SimulatedPlatform
{
    /// <param name="host">The game.</param>
    /// <param name="isForPlayers">
    /// Whether payments and advertisements end only as real ones let the player choose. Developers and tests can also make
    /// them fail.
    /// </param>
    public static PlatformServices Create(GameHost host, bool isForPlayers = false)
    {
        var mainThread = new QeltDoOnMainThread(host.Loop, host.ReportFailure);
        var purchases = new SimulatedPurchases(host);
        return new PlatformServices
        {
            Session = new SimulatedSession(host, mainThread),
            AgeGate = new SimulatedAgeGate(),
            DataProtection = new SimulatedDataProtection(host, mainThread),
            CaliforniaPrivacy = new SimulatedCaliforniaPrivacy(),
            Consent = new SimulatedConsent(host, mainThread),
            Notifications = new NotificationCentre(host),
            Ads = new SimulatedAdNetwork(host, mainThread, isForPlayers),
            Attribution = new SimulatedAttribution(host.Events),
            Analytics = new SimulatedAnalytics(host.Events),
            SocialNetwork = new SimulatedSocialNetwork(host.Events, mainThread),
            Offerwall = new SimulatedOfferwall(host, mainThread),
            Bank = new SimulatedBank(host, mainThread, purchases, isForPlayers),
            WebViewBank = new SimulatedBank(host, mainThread, purchases, isForPlayers),
            SocialLogins = new[] { SyncSNType.G, SyncSNType.F }.ToDictionary(
                type => type,
                type => (ISocialLogin)new SimulatedSocialLogin(host, mainThread, SyncSnInfo.GetSocialNetworkTypeName(type))),
        };
    }

    /// <summary>Gives an answer in the next frame, as a service does that has to ask elsewhere.</summary>
    internal static Task<T> Answer<T>(this QeltDoOnMainThread mainThread, T answer)
    {
        var result = new TaskCompletionSource<T>();
        mainThread.Execute(() => result.SetResult(answer));
        return result.Task;
    }
}
