using Storylamp.Game.Sync;

namespace Storylamp.Game.Platform;

/// <summary>Everything outside the game that it talks to, besides its own server.</summary>
public sealed record PlatformServices
{
    public required IPlatformSession Session { get; init; }

    public required IAgeGate AgeGate { get; init; }

    public required IDataProtection DataProtection { get; init; }

    public required ICaliforniaPrivacy CaliforniaPrivacy { get; init; }

    public required IConsentPlatform Consent { get; init; }

    public required INotificationCentre Notifications { get; init; }

    public required IAttribution Attribution { get; init; }

    public required IAdNetwork Ads { get; init; }

    public required IAnalyticsService Analytics { get; init; }

    public required ISocialNetwork SocialNetwork { get; init; }

    public required IOfferwall Offerwall { get; init; }

    public required IStoreBank Bank { get; init; }

    /// <summary>The store in the browser, for players whom the usual one does not serve.</summary>
    public required IStoreBank WebViewBank { get; init; }

    /// <summary>The networks by whose profiles players find their progress on another device.</summary>
    public required IReadOnlyDictionary<SyncSNType, ISocialLogin> SocialLogins { get; init; }
}
