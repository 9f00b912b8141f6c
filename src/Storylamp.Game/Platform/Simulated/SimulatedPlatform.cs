using Storylamp.Game.Sync;

namespace Storylamp.Game.Platform;

/// <summary>Stands in for the services that a publisher would provide. What they remember lies in the game's data folder.</summary>
public static class SimulatedPlatform
{
    public static PlatformServices Create(GameHost host)
    {
        var mainThread = new QeltDoOnMainThread(host.Loop, host.ReportFailure);
        var purchases = new SimulatedPurchases(host);
        return new PlatformServices
        {
            Session = new SimulatedSession(host, mainThread),
            AgeGate = new SimulatedAgeGate(),
            DataProtection = new SimulatedDataProtection(host, mainThread),
            CaliforniaPrivacy = new SimulatedCaliforniaPrivacy(),
            Consent = new SimulatedConsent(mainThread),
            Notifications = new NotificationCentre(host),
            Ads = new SimulatedAdNetwork(host, mainThread),
            Attribution = new SimulatedAttribution(host.Events),
            Analytics = new SimulatedAnalytics(host.Events),
            SocialNetwork = new SimulatedSocialNetwork(host.Events, mainThread),
            Offerwall = new SimulatedOfferwall(host, mainThread),
            Bank = new SimulatedBank(host, mainThread, purchases),
            WebViewBank = new SimulatedBank(host, mainThread, purchases),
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
