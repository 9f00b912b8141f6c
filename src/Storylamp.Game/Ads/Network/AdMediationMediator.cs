using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>Starts the advertising network as soon as it is known whether the player accepted personalised advertising.</summary>
public sealed class AdMediationMediator(IAdNetwork network, IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "AdMediationMediator";

    /// <summary>Sent with the <see cref="AdInfo"/> of an advertisement that was seen.</summary>
    public const string AnalyticsImpressionEvent = "AnalyticsImpressionEvent";

    /// <summary>Sent with an <see cref="AnalyticsAdsSegmentVO"/>.</summary>
    public const string AdsSegmentSetEvent = "AdsSegmentSetEvent";

    private AdSegmentsConfig _segments = AdSegmentsConfig.GetDefault();

    public bool IsMediationInitialized => network.IsStarted;

    public override void OnRegister()
    {
        network.Impression += OnImpression;
        facade.GetConsentController().onAcceptedPersonalizedAdsChanged += OnConsentStatusReceived;
    }

    public override void OnRemove()
    {
        network.Impression -= OnImpression;
        facade.GetConsentController().onAcceptedPersonalizedAdsChanged -= OnConsentStatusReceived;
    }

    /// <summary>Puts the player among others whose advertisements earn as much.</summary>
    /// <returns>Whether players are grouped at all.</returns>
    public bool TrySetSegment(float ecpm)
    {
        if (!_segments.enabled)
            return false;
        var segment = _segments.GetSegment(ecpm);
        network.SetSegment(segment);
        SendNotification(AdsSegmentSetEvent, new AnalyticsAdsSegmentVO(segment, ecpm));
        return true;
    }

    private void OnConsentStatusReceived(bool? hasAccepted)
    {
        if (hasAccepted is { } accepted)
            Initialize(accepted);
    }

    private void Initialize(bool hasAccepted)
    {
        _segments = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig(AdSegmentsConfig.Key, AdSegmentsConfig.GetDefault());
        if (facade.GetPlayerPlaythroughProgressProxy().proxyData.lastAdsEcpm is not 0 and var ecpm)
            TrySetSegment(ecpm);
        network.SetConsent(hasAccepted);
        network.Start();
    }

    private void OnImpression(AdInfo info) => SendNotification(AnalyticsImpressionEvent, info);
}
