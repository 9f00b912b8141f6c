/*
 * Carries notifications to the analytics service. The constructor registers a report for each line
 * of the event tables, HandleNotification runs it when the notification arrives, and the logging
 * methods build a payload that AnalyticsServiceExtensions converts and sends after it has updated
 * the user properties. LogDirectEvent skips that update, and LogAttributionEvent goes to the
 * attribution service instead. InitProxies must be called once the player's records are loaded;
 * until then, the main parameters hold the language alone.
 */
using System.Globalization;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Analytics;

/// <summary>
/// Turns what happens in the game into analytics events. Nobody else talks to the service: a feature sends a notification, and a
/// line in an <see cref="EventTable"/> says what becomes of it.
/// </summary>
public sealed class AnalyticsMediator : Mediator
{
    public const string Name = "AnalyticsMediator";

    public const string SourceItemShop = "shop";
    public const string SourceItemPopup = "popup";
    public const string SourceItemIcon = "icon";
    public const string SourceInstantOfferPopup = "instant_offer_popup";
    public const string SourceBigPackOfferPopup = "big_pack_offer_popup";
    public const string SourceNovelInfoPopup = "novel_info_popup";
    public const string SourcePiggyBankBuyoutPopup = "piggy_bank_buyout_popup";
    public const string SourceNeverEndingSalePopup = "neverending_sale_popup";

    /// <summary>
    /// For example, 5 March 2024 at seven past two in the afternoon is "2024-03-05-14:07:00".
    /// </summary>
    private const string TimestampFormat = "yyyy-MM-dd-HH:mm:ss";

    private readonly SystemLanguage _language;
    /// <summary>
    /// Made once for each mediator, so the events that ask it for a session id share the same one.
    /// </summary>
    private readonly string _sessionId = Guid.NewGuid().ToString();

    /// <summary>
    /// Null until InitProxies, which CreatePayloadWithMainParameters takes as a sign to leave the
    /// player out.
    /// </summary>
    private PlayerPlaythroughProgressProxy? _player;

    public AnalyticsMediator(IFacade facade, PlatformServices platform, SystemLanguage language)
        : base(Name, facade)
    {
        this.platform = platform;
        _language = language;
        // The tables are handed this mediator while it is still being built, so the platform and
        // the language have to be set before this loop.
        foreach (var (notification, report) in FoundParts.MakeEventTables(this, facade).SelectMany(table => table.Lines))
            On(notification, report);
    }

    public PlatformServices platform { get; }

    /// <summary>Empty until the player has agreed to be known.</summary>
    public string advertisingId => platform.DataProtection.HasAgreed ? platform.Session.GetAdvertisingId() : "";

    /// <summary>The player's id on the server; empty until they have agreed to be known.</summary>
    public string userId => platform.DataProtection.HasAgreed ? facade.GetGameStateMetadataProxy().GetUserId() ?? "" : "";

    /// <summary>Called when the player's records are there; nothing that tells of the player is reported before.</summary>
    public void InitProxies() => _player = facade.GetPlayerPlaythroughProgressProxy();

    /// <summary>A failure costs the event that it belongs to, and nothing else.</summary>
    public override void HandleNotification(INotification notification)
    {
        // Nothing is rethrown, so a failing report does not reach whoever sent the notification.
        // This covers notifications only: code that calls a logging method directly gets the
        // exception itself.
        try
        {
            base.HandleNotification(notification);
        }
        catch (Exception exception)
        {
            facade.host.Crash.LogException(exception);
            Ovrix.LogError($"Troubles logging an event: {notification.name} : {exception.Message}");
        }
    }

    /// <summary>Reports an event with what is always told of the player, and with parameters of its own.</summary>
    public void LogEventWithMainParameters(
        string eventName, TypicalParameters typicalParameters, params (string name, object? value)[] customParameters)
    {
        // The order decides who wins when names clash. Typical parameters overwrite main ones,
        // because they are set by key, while custom ones come last and are refused if the name is
        // taken.
        var payload = CreatePayloadWithMainParameters();
        AddTypicalParametersToPayload(payload, typicalParameters);
        Log(eventName, payload, customParameters);
    }

    /// <summary>Reports an event with its own parameters alone.</summary>
    public void LogEvent(string eventName, params (string name, object? value)[] customParameters) =>
        Log(eventName, [], customParameters);

    /// <summary>Reports an event as it is, without a look at the player.</summary>
    public void LogDirectEvent(string eventName, params (string name, object? value)[] parameters) => platform.Analytics.LogEvent(
        eventName,
        AnalyticsServiceExtensions.GetParametersFrom(parameters.Select(pair => KeyValuePair.Create(pair.name, pair.value))));

    public void LogAttributionEvent(string eventName) => platform.Attribution.TrackEvent(eventName);

    private void Log(string eventName, OrderedDictionary<string, object?> payload, (string name, object? value)[] customParameters)
    {
        foreach (var (name, value) in customParameters)
        {
            // With main parameters, a custom "keys" is dropped and logged as an error once the
            // wallet's own "keys" is in the payload. The event is still sent.
            if (!payload.TryAdd(name, value))
                Ovrix.LogError($"The event {eventName} has two parameters with the name \"{name}\". The second one is left out.");
        }
        // An event without a name is not sent, and the user properties are not updated for it
        // either.
        if (eventName.Length > 0)
            platform.Analytics.UpdateUserPropertiesAndLogEvent(facade, eventName, payload);
    }

    private OrderedDictionary<string, object?> CreatePayloadWithMainParameters()
    {
        var payload = new OrderedDictionary<string, object?> { ["language"] = _language };
        // Before the progress is synchronized, the balances here could differ from what the player
        // really has, so the event goes out without them. A synchronization proxy that is not
        // there counts as not synchronized.
        if (_player == null || facade.FindSynchronizeGameProgressProxy()?.progressSynchronized != true)
            return payload;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        payload["progress_Level"] = _player.totalChaptersPlayed;
        payload["keys"] = wallet.keys;
        payload["diamonds"] = wallet.totalDiamonds;
        payload["purchased_Diamonds"] = wallet.purchasedDiamonds;
        payload["free_Diamonds"] = wallet.freeDiamonds;
        payload["user_server_id"] = userId;
        return payload;
    }

    private void AddTypicalParametersToPayload(OrderedDictionary<string, object?> payload, TypicalParameters parameters)
    {
        Add(TypicalParameters.SessionId, "session_id", () => _sessionId);
        Add(TypicalParameters.AppVersion, "version", () => facade.host.Device.ApplicationVersion);
        Add(TypicalParameters.Platform, "platform", () => ProtocolUtils.Platform);
        Add(TypicalParameters.GameLanguage, "game_language", () => facade.GetLocalizationProxy().GetCurrentLanguageCode());
        Add(TypicalParameters.ServerTimestamp, "timestamp", () => Format(facade.GetTimeServerProxy().GetLocalDateNow()));
        // Shares its key with the server's time. If both flags are set, this one runs later and
        // replaces the other.
        Add(TypicalParameters.LocalTimestamp, "timestamp", () => Format(facade.host.Clock.GetLocalNow().DateTime));
        Add(TypicalParameters.DeviceId, "device_id", FindDeviceId);
        Add(TypicalParameters.SocialNetworkType, "social_network_type", () =>
            facade.GetGameStateMetadataProxy().GetSocialNetworkInfo()?.type ?? SyncSNType.NONE);
        Add(TypicalParameters.PaymentGroup, "paygroup", () =>
            facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup());
        Add(TypicalParameters.PaymentGroupBeforeTransaction, "payment_group_before_transaction", () =>
            facade.GetPlayerMonetaryDataProxy().proxyData.paymentGroupBeforeTransaction);

        // The value comes as a function so that a proxy is asked only when its flag is set; an
        // event that does not want the payment group does not calculate it.
        void Add(TypicalParameters parameter, string key, Func<object?> value)
        {
            if (parameters.HasFlag(parameter))
                payload[key] = value();
        }
    }

    private string FindDeviceId()
    {
        // Without the player's agreement, or with no id stored yet, the parameter is still sent,
        // but as an empty text.
        var device = new DeviceIdStorage(facade.host.Preferences);
        return platform.DataProtection.HasAgreed && device.HasDeviceId() ? device.GetDeviceId() : "";
    }

    /// <summary>
    /// In a custom format, ":" stands for the culture's time separator, and the culture also picks
    /// the calendar. The invariant one keeps the text alike on every device.
    /// </summary>
    private static string Format(DateTime date) => date.ToString(TimestampFormat, CultureInfo.InvariantCulture);
}
