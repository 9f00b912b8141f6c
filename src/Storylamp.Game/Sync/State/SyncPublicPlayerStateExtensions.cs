using System.Globalization;

namespace Storylamp.Game.Sync;

/// <summary>Single values of a state, for those who compare or show one.</summary>
public static class SyncPublicPlayerStateExtensions
{
    private const string VersionKey = "__version";
    private const string ZeroVersion = "0.0.0";

    /// <summary>Whether there is no progress in it at all; every game names a version.</summary>
    public static bool IsEmpty(this SyncPublicPlayerState state) => state.GetStringOrDefault(VersionKey) is null or ZeroVersion;

    public static string? GetStringOrDefault(this SyncPublicPlayerState state, string key) => state.GetValueOrDefault(key);

    /// <summary>-1 when there is no such number.</summary>
    public static int GetIntOrDefault(this SyncPublicPlayerState state, string key) =>
        int.TryParse(state.GetStringOrDefault(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : -1;

    /// <summary>Null when it says neither "true" nor "false".</summary>
    public static bool? GetBool(this SyncPublicPlayerState state, string key) => state.GetStringOrDefault(key) switch
    {
        "true" => true,
        "false" => false,
        _ => null,
    };

    public static DateTime GetDateTimeOrDefault(this SyncPublicPlayerState state, string key)
    {
        if (state.GetStringOrDefault(key) is not { } text)
            return default;
        if (DateTime.TryParse(text, SaveStateDataConverter.FormatCulture, DateTimeStyles.RoundtripKind, out var date))
            return date;
        Ovrix.LogWarning("Cannot parse date time: " + text);
        return default;
    }

    public static int GetDiamonds(this SyncPublicPlayerState state) => state.GetIntOrDefault("diamonds");

    public static int GetKeys(this SyncPublicPlayerState state) => state.GetIntOrDefault("keys");

    public static int GetDiamondsSpent(this SyncPublicPlayerState state) => state.GetIntOrDefault("diamondsSpent");

    public static int GetClaimDay(this SyncPublicPlayerState state) => state.GetIntOrDefault("claimDay");

    public static int GetAdsWatchedSuccesfully(this SyncPublicPlayerState state) => state.GetIntOrDefault("adsWatchedSuccesfully");

    public static int GetTotalChaptersPlayed(this SyncPublicPlayerState state) => state.GetIntOrDefault("totalChaptersPlayed");

    public static DateTime GetFirstLaunchDate(this SyncPublicPlayerState state) => state.GetDateTimeOrDefault("firstOpenDate");

    public static DateTime GetLastSaveDate(this SyncPublicPlayerState state) => state.GetDateTimeOrDefault("last_saved");

    /// <summary>When the player last did something in a story; for a game that does not tell, when it saved last.</summary>
    public static DateTime GetLastReadDate(this SyncPublicPlayerState state) =>
        state.ContainsKey("last_read") ? state.GetDateTimeOrDefault("last_read") : state.GetLastSaveDate();

    /// <summary>The full id of the book in which that was; null for a game that does not tell.</summary>
    public static string? GetLastReadBook(this SyncPublicPlayerState state) => state.GetStringOrDefault("last_read_book");

    public static bool IsFirstLaunch(this SyncPublicPlayerState state) => state.GetBool("isFirstLaunch") == true;

    public static bool IsUsedServerTime(this SyncPublicPlayerState state) => state.GetBool("isUsedServerTime") == true;

    public static bool IsRestoring(this SyncPublicPlayerState state) => state.GetBool("isRestoring") == true;

    public static bool HasChosenProgramOutfit(this SyncPublicPlayerState state) => state.GetBool("hasChosenProgramOutfit") == true;

    public static bool HasBoughtSomething(this SyncPublicPlayerState state) => state.GetBool("hasBoughtSomething") == true;

    public static Version GetVersion(this SyncPublicPlayerState state) =>
        Version.FromString(state.GetStringOrDefault(VersionKey)) ?? Version.Default;

    /// <summary>The tickets of all kinds together.</summary>
    public static int GetTickets(this SyncPublicPlayerState state)
    {
        if (state.GetStringOrDefault("_ticketsAmount") is not { Length: > 0 } text)
            return 0;
        try
        {
            return text.FromJson<int[]>().Sum();
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or OverflowException)
        {
            Ovrix.LogError($"Error parsing tickets from state: {exception}");
            return 0;
        }
    }
}
