/*
 * Turns the root element of a settings file into ServerSettings and reports mistakes through
 * onSlip instead of giving up the whole file. Read goes through the sections; ForEachMember walks
 * records and ReadList walks arrays, and both hand down a place such as "broadcasts[2]" with which
 * the reports begin. ReadEntry deserializes single entries after FindWrongName has checked their
 * names. A refused value leaves the default in place, and a refused entry drops out of its list.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Backend.Settings;

/// <summary>Takes the settings piece by piece: one that is wrong is told, with its place, and the others hold.</summary>
internal sealed class SettingsReader(SettingsJson json, DateTimeOffset now, Action<string> onSlip)
{
    private const int MostSyncSeconds = 24 * 60 * 60;

    public ServerSettings Read(JsonElement file)
    {
        var settings = new ServerSettings();
        ForEachMember(file, "", (section, place) =>
        {
            switch (section.Name)
            {
                case "configuration":
                    ForEachMember(section.Value, place, (member, inside) => Read(settings.Configuration, member, inside));
                    break;
                case "remoteConfig":
                    var values = new Dictionary<string, JsonElement>();
                    ForEachMember(section.Value, place, (member, inside) =>
                    {
                        // Kept, a null would reach the game as the text "null", since
                        // RemoteConfigFeature sends the raw text of whatever is no string.
                        if (member.Value.ValueKind == JsonValueKind.Null)
                            onSlip($"{inside}: here is nothing.");
                        else
                            values[member.Name] = member.Value;
                    });
                    settings.RemoteConfig = values;
                    break;
                case "broadcasts":
                    settings.Broadcasts = ReadBroadcasts(section.Value, place);
                    break;
                case "messages":
                    settings.Messages = ReadBroadcasts(section.Value, place);
                    break;
                case "recommendedBooks":
                    settings.RecommendedBooks = ReadList(section.Value, place, json.String);
                    break;
                case "faults":
                    settings.Faults = ReadList(section.Value, place, json.FaultSettings);
                    break;
                default:
                    onSlip($"{place}: there is no such setting.");
                    break;
            }
        });
        return settings;
    }

    private void Read(ConfigurationSettings configuration, JsonProperty member, string place)
    {
        switch (member.Name)
        {
            case "countryCode":
                var code = ReadEntry(member.Value, place, json.String);
                // A null code means that ReadEntry has already reported the mistake, so the former
                // value stays without a second report.
                if (code != null && !IsCountry(code))
                    onSlip($"{place}: there is no country \"{code}\"; Germany, for one, is \"DE\".");
                else
                    configuration.CountryCode = code ?? configuration.CountryCode;
                break;
            case "syncSeconds":
                // The kind is checked first because TryGetInt32 throws on anything but a number.
                // For 1.5 it returns false, while 0 and 86401 fail the range.
                if (member.Value.ValueKind == JsonValueKind.Number && member.Value.TryGetInt32(out var seconds) && seconds is > 0 and <= MostSyncSeconds)
                    configuration.SyncSeconds = seconds;
                else
                    onSlip($"{place}: this is no number of seconds from 1 to {MostSyncSeconds}.");
                break;
            case "message":
                if (ReadEntry(member.Value, place, json.ServerMessage) is { } message)
                    configuration.Message = message with { Type = ReadType(message.Type, place) };
                break;
            default:
                onSlip($"{place}: there is no such setting.");
                break;
        }
    }

    /// <summary>Games know these words in one way only, and a misspelt one would open a house that should be closed.</summary>
    private string ReadType(string type, string place)
    {
        var known = type.Trim().ToLowerInvariant();
        // An unknown word is reported but not refused: "Eror" comes back as "eror", and the
        // message keeps it as its type.
        if (known is not (ServerMessage.Error or ServerMessage.Info))
            onSlip($"{place}.type: \"{type}\" closes nothing. Only \"{ServerMessage.Error}\" keeps games from starting, with \"{ServerMessage.Info}\" players go on.");
        return known;
    }

    /// <summary>
    /// RegionInfo throws an ArgumentException for a name it does not know, which here means no. The
    /// length is checked too, since RegionInfo also takes culture names such as "de-DE".
    /// </summary>
    private static bool IsCountry(string code)
    {
        try
        {
            return code.Length == 2 && new RegionInfo(code) is not null;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }

    /// <summary>
    /// An empty place stands for the root of the file, whose members are then named without a
    /// leading dot.
    /// </summary>
    private void ForEachMember(JsonElement json, string place, Action<JsonProperty, string> read)
    {
        if (json.ValueKind != JsonValueKind.Object)
        {
            onSlip($"{(place.Length == 0 ? "The file" : place)}: here should be a record in braces.");
            return;
        }
        var members = json.EnumerateObject().ToList();
        for (var i = 0; i < members.Count; i++)
        {
            var member = members[i];
            var inside = place.Length == 0 ? member.Name : $"{place}.{member.Name}";
            // Of members with the same name only the last is read. If "faults" stands at 0 and 3,
            // FindLastIndex gives 3 for both: 0 is reported, 3 is read.
            if (members.FindLastIndex(other => other.Name == member.Name) == i)
                read(member, inside);
            else
                onSlip($"{inside}: this stands here again further down.");
        }
    }

    /// <summary>Who is done with one is done with its id, so that another of that id would never reach them.</summary>
    private List<BroadcastSettings> ReadBroadcasts(JsonElement list, string place)
    {
        var broadcasts = ReadList(list, place, json.BroadcastSettings);
        foreach (var again in broadcasts.GroupBy(one => one.Id).Where(same => same.Count() > 1))
            onSlip($"{place}: the id \"{again.Key}\" stands here more than once; only the first counts.");
        // A broadcast that is over is only reported and stays in the list. One that ends exactly
        // now counts as over.
        foreach (var past in broadcasts.Where(one => one.To <= now))
            onSlip($"{place}: \"{past.Id}\" has been over since {past.To.UtcDateTime:yyyy-MM-dd}.");
        return [.. broadcasts.DistinctBy(one => one.Id)];
    }

    /// <summary>
    /// ReadEntry gives null for a refused entry and OfType drops it, so the result can be shorter
    /// than the array. The index still counts as the file does: "faults[2]" is the third entry as
    /// written, whatever became of the first two.
    /// </summary>
    private List<T> ReadList<T>(JsonElement list, string place, JsonTypeInfo<T> type) where T : class
    {
        if (list.ValueKind == JsonValueKind.Array)
            return [.. list.EnumerateArray().Select((entry, i) => ReadEntry(entry, $"{place}[{i}]", type)).OfType<T>()];
        onSlip($"{place}: here should be a list in brackets.");
        return [];
    }

    /// <summary>
    /// Null means that the entry was refused and the reason already told, so callers need not
    /// report it again.
    /// </summary>
    private T? ReadEntry<T>(JsonElement entry, string place, JsonTypeInfo<T> type) where T : class
    {
        if (FindWrongName(entry, type) is { } slip)
        {
            onSlip(place + slip + IdOf(entry));
            return null;
        }
        try
        {
            // A JSON null deserializes to null without an exception; throwing here sends it
            // through the same report as other mistakes.
            return entry.Deserialize(type) ?? throw new SlipException("here is nothing.");
        }
        catch (JsonException exception)
        {
            // Path begins with "$" for the entry itself, which is cut off: "$.from" in
            // "broadcasts[0]" is told as "broadcasts[0].from". Only a SlipException brings its own
            // words; other messages give way to a general sentence.
            onSlip($"{place}{exception.Path?[1..]}: {(exception is SlipException ? exception.Message : "this is not what belongs here.")}{IdOf(entry)}");
            return null;
        }
    }

    /// <summary>Entries are easier to find by their id than by counting.</summary>
    private static string IdOf(JsonElement entry) =>
        entry.ValueKind == JsonValueKind.Object && entry.TryGetProperty("id", out var id) && id.ValueKind == JsonValueKind.String
            ? $" Its id is \"{id.GetString()}\"."
            : "";

    /// <summary>What is there but means nothing, or is missing; null for neither.</summary>
    private static string? FindWrongName(JsonElement entry, JsonTypeInfo type)
    {
        // Null is no approval here: text, numbers and lists have no names to check, and
        // Deserialize judges them afterwards.
        if (entry.ValueKind != JsonValueKind.Object)
            return null;
        var names = entry.EnumerateObject().Select(member => member.Name).ToHashSet();
        // Unknown names go before missing ones, so that a misspelt "tpye" is quoted as it stands
        // instead of being told as a missing "type". Upper and lower case count.
        if (names.FirstOrDefault(name => type.Properties.All(property => property.Name != name)) is { } unknown)
            return $".{unknown}: there is no such setting.";
        // Only the first gap is told: a broadcast with nothing but a "type" gives ': the "id" is
        // missing.'
        return type.Properties.FirstOrDefault(property => property.IsRequired && !names.Contains(property.Name)) is { } missing
            ? $": the \"{missing.Name}\" is missing."
            : null;
    }
}
