/*
 * Decides once, at initialization, whether interstitials are active for this player, and keeps
 * that answer for IsActive. The decision compares the player's first open date with the start date
 * in the remote configuration.
 */
using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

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
        // A missing configuration or an unreadable date leaves this false. The comparison is
        // strict: a first open 29 days before the start gives true, exactly 30 days before gives
        // false.
        _isActive = config?.Start is { } start
            && facade.GetPlayerPlaythroughProgressProxy().GetFirstOpenDate().AddDays(DaysSinceRegistration) > start;
    }

    [OperatorValue("interstitial_ads", "Interstitial Ads")]
    public sealed class Config : ICheckedRecord
    {
        /// <summary>
        /// A date without an offset is read as UTC, whatever the zone of the device.
        /// </summary>
        public string startDate = "";

        /// <summary>Null when that is no date.</summary>
        public DateTime? Start => DateTime.TryParse(
            startDate, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var start) ? start : null;

        public IEnumerable<string?> FindSlips() => [Slip.If(Start == null, $"\"{startDate}\" is no date (startDate)")];
    }
}
