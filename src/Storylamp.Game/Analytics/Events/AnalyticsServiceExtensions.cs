/*
 * Prepares what goes to the analytics service. An event is sent in two steps: first the user
 * properties are brought up to date, then the payload is turned into parameters, with secrets
 * hidden and long texts cut. GetParametersFrom can also be used alone, as AnalyticsMediator does
 * for direct events; its names must be distinct, since a repeated one throws.
 */
using System.Globalization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Analytics;

public static class AnalyticsServiceExtensions
{
    /// <summary>Longer texts are cut; the service would drop them.</summary>
    public const int LongestText = 99;

    private const string Cut = "...";

    public static void UpdateUserPropertiesAndLogEvent(
        this IAnalyticsService service, IFacade facade, string eventName, IReadOnlyDictionary<string, object?> payload)
    {
        service.UpdateAnalyticsServiceUserProperties(facade);
        service.LogEvent(eventName, GetParametersFrom(payload));
    }

    /// <summary>Tells the service what is known of the player now.</summary>
    public static void UpdateAnalyticsServiceUserProperties(this IAnalyticsService service, IFacade facade)
    {
        Set("platform", ProtocolUtils.Platform);
        // Until the progress is synchronized, only the platform and the two idfa properties are
        // set.
        if (facade.FindSynchronizeGameProgressProxy()?.progressSynchronized == true)
        {
            var player = facade.GetPlayerPlaythroughProgressProxy().playerData;
            var account = facade.GetGameStateMetadataProxy();
            Set("progress_level", player.totalChaptersPlayed);
            Set("paid_amount", player.totalMoneySpent);
            Set("reg_date", player.firstOpenDate);
            Set("ads_watched", player.adsWatchedSuccesfully);
            Set("paid_times", player.paidTimes);
            Set("diamonds_spent", player.diamondsSpent);
            Set("user_server_id", facade.GetAnalyticsMediator().userId);
            Set("payment_group", facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup());
            Set("is_developer", player.isDeveloper);
            // The lobby's books may not be loaded yet; then this property is not touched, rather
            // than set to zero.
            if (facade.FindLoadedLobbyBooksProxy() is { } books)
                Set("books_started", books.GetStartedBooksAmount());
            Set("binding_type", SyncSnInfo.GetSocialNetworkTypeName(account.GetSocialNetworkInfo()?.type ?? SyncSNType.NONE));
        }
        Set("idfa_user_agreed", "Android");
        Set("idfa", facade.GetAnalyticsMediator().advertisingId);

        // Invariant, so that a half is "0.5" whatever the device's language; null becomes an empty
        // text.
        void Set(string key, object? value) => service.SetUserProperty(key, Convert.ToString(value, CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// The values as the service takes them: 64-bit integers and doubles are numbers, everything else is text. No token is
    /// ever among them.
    /// </summary>
    public static OrderedDictionary<string, object?> GetParametersFrom(IEnumerable<KeyValuePair<string, object?>> payload) =>
        new(payload.Select(pair => KeyValuePair.Create(pair.Key, ToParameter(pair.Value))));

    /// <summary>
    /// An int is not a long: 5 is sent as the text "5", 5L as a number, and null stays null.
    /// Secrets are hidden before the text is cut, so that the search sees them whole.
    /// </summary>
    private static object? ToParameter(object? value) =>
        value is null or long or double ? value : Shorten(SecretText.Hide(Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""));

    private static string Shorten(string text)
    {
        if (text.Length <= LongestText)
            return text;
        Ovrix.LogWarning("Too long analytics value was cropped", "Develop");
        // A text of 100 characters keeps its first 96 and gets the three dots, which makes 99.
        return text[..(LongestText - Cut.Length)] + Cut;
    }
}
