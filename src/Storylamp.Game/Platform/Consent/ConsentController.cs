using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Knows whether the player accepted personalised advertising, and tells all who ask.</summary>
public sealed class ConsentController(IFacade facade, IConsentPlatform platform) : Proxy(Name, facade)
{
    public const string Name = "ConsentController";

    /// <summary>Sent with (advertising, personalised advertising) as body.</summary>
    public const string ConsentConsentStatusReceived = "ConsentController.ConsentConsentStatusReceived";

    /// <summary>Sent with the place from where the preferences were opened.</summary>
    public const string ConsentShowPreferences = "ConsentController.ConsentShowPreferences";

    private const string Channel = "Consent";
    private const int InitTimeout = 20;
    private const string ExplainedKey = "ads_tracking_explained";

    private readonly TaskCompletionSource _statusKnown = new();
    private bool _isInitialized;
    private bool _isReady;

    public event Action<bool?>? onAcceptedPersonalizedAdsChanged;

    /// <summary>Ends when the first answer is known, also when nobody had to be asked or the asking failed.</summary>
    public Task ReceiveConsentStatusTask => _statusKnown.Task;

    public bool? HasAcceptedPersonalizedAds { get; private set; }

    public bool IsConsentRequired => HasAcceptedPersonalizedAds == null || platform.IsConsentRequired;

    /// <summary>Starts the consent platform; only the first call does.</summary>
    public void Init(string noticeId)
    {
        if (_isInitialized)
            return;
        _isInitialized = true;
        platform.ConsentStatusReceived += TakeStatus;
        platform.InitializationSkipped += _ => TakeStatus();
        platform.Asking += BlockInput;
        platform.Error += error => Ovrix.LogError("Event listener on Error: " + error, Channel);
        platform.Ready += OnReady;
        GuardAsking("Error while setting up, Exception: {0}", () => platform.Setup(new ConsentSetup(noticeId, true, InitTimeout)));
    }

    public void ShowPreferences(string placementId)
    {
        if (!_isReady)
        {
            Ovrix.LogWarning("The consent preferences are not ready yet", Channel);
            return;
        }
        try
        {
            platform.ShowPreferences(ConsentView.Purposes);
            SendNotification(ConsentShowPreferences, placementId);
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Error while trying to show settings notice: {exception}", Channel);
        }
    }

    private void OnReady()
    {
        if (_isReady)
            return;
        _isReady = true;
        facade.host.Loop.Start(async () =>
        {
            await ExplainOnce();
            GuardAsking("Error while trying to ShowNotice, Exception: {0}", platform.ShowNotice);
        });
    }

    /// <summary>The platform's own words are a lawyer's; before them the player reads ours.</summary>
    private async Task ExplainOnce()
    {
        var preferences = facade.host.Preferences;
        if (!platform.IsConsentRequired || preferences.Has(ExplainedKey) || facade.FindUIAdsTrackingPopupMediator() is not { } popup)
            return;
        await popup.ShowAndWait();
        preferences.Set(ExplainedKey, 1);
    }

    /// <summary>A player who cannot be asked has not accepted, and the game goes on.</summary>
    private void GuardAsking(string errorFormat, Action ask)
    {
        try
        {
            ask();
        }
        catch (Exception exception)
        {
            SetAccepted(false);
            Ovrix.LogError(string.Format(errorFormat, exception), Channel);
        }
    }

    private void TakeStatus() => SetAccepted(
        !platform.IsConsentRequired || (platform.HasAcceptedAdvertising && platform.HasAcceptedPersonalizedAdvertising));

    private void SetAccepted(bool accepted)
    {
        if (accepted == HasAcceptedPersonalizedAds)
            return;
        HasAcceptedPersonalizedAds = accepted;
        onAcceptedPersonalizedAdsChanged?.Invoke(accepted);
        _statusKnown.TrySetResult();
        if (platform.IsConsentRequired)
        {
            SendNotification(
                ConsentConsentStatusReceived, (platform.HasAcceptedAdvertising, platform.HasAcceptedPersonalizedAdvertising));
        }
    }

    private void BlockInput(bool isAsking)
    {
        if (facade.FindUIBlockerMediator() is not { } blocker)
            return;
        if (isAsking)
            blocker.Show();
        else
            blocker.Close();
    }
}
