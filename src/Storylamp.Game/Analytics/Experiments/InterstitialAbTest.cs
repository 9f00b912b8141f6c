using System.Globalization;

namespace Storylamp.Game.Analytics;

/// <summary>Whether advertisements come between chapters: for players who joined late enough before the given date.</summary>
public sealed class InterstitialAbTest : ABTest
{
    private const int DaysSinceRegistration = 30;

    private bool _isActive;

    public bool IsActive() => _isActive;

    /// <summary>Called whenever an interstitial was shown.</summary>
    public void SendActivationEvent() => facade.FindAnalyticsMediator()?.LogDirectEvent("interstitial_ads_activation_event");

    protected override void InitializeAbTest()
    {
        var config = remoteConfig.GetObjectFromRemoteConfig<Config?>("interstitial_ads", null);
        const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        _isActive = config != null
            && DateTime.TryParse(config.startDate, CultureInfo.InvariantCulture, utc, out var start)
            && facade.GetPlayerPlaythroughProgressProxy().GetFirstOpenDate().AddDays(DaysSinceRegistration) > start;
    }

    public sealed class Config
    {
        public string startDate = "";
    }
}
