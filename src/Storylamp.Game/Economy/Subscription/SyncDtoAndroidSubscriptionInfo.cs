using System.Globalization;
using System.Text.Json;

namespace Storylamp.Game.Economy;

/// <summary>A subscription as the store describes it to the server.</summary>
public sealed class SyncDtoAndroidSubscriptionInfo
{
    public Dictionary<string, JsonElement> data = [];

    /// <summary>The paid period. What cannot be read is 1970, and so long over.</summary>
    public (DateTime Start, DateTime Expiry) GetInfo() => (ReadDate("startTimeMillis"), ReadDate("expiryTimeMillis"));

    /// <summary>The store writes milliseconds since 1970 as a number or as text.</summary>
    private DateTime ReadDate(string key)
    {
        if (data.TryGetValue(key, out var value)
            && long.TryParse(value.ToString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var milliseconds))
            return milliseconds.UnixMillisecondsToUtcDateTime();
        Ovrix.LogError("Couldn't parse value of " + key);
        return DateTime.UnixEpoch;
    }
}
