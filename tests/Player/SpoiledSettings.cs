/*
 * Makes settings that are well formed as JSON but wrong in one place per feature or broadcast. The
 * constructor copies each example, Spoil picks a place in the copy and ChooseMistake a value for
 * it, and Told lists what was changed. All draws come from one seeded generator, so the order of
 * the calls decides what a seed yields.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Storylamp.Game.DevTools;

namespace Storylamp.Play.Tests;

/// <summary>The examples of all features, with one value of each mistyped.</summary>
internal sealed partial class SpoiledSettings
{
    private static readonly string[] WrongNumbers = ["-14", "0", "2000000000"];
    private static readonly string[] WrongTexts = ["\"unknown\"", "\"\"", "\"app.storylamp.2_dollars\""];
    /// <summary>
    /// Each is a piece of JSON; null stands for the JSON null, which has no node of its own.
    /// </summary>
    private static readonly string?[] WrongKinds = [null, "[]", "[null]", "{}", "true", "0.5", "1e30", "\"unknown\"", "-14"];

    private readonly Random _random;

    public SpoiledSettings(int seed)
    {
        _random = new Random(seed);
        var remoteConfig = new JsonObject(SettingsExamples.RemoteConfig.Select(feature => KeyValuePair.Create(feature.Key, Spoil(feature.Key, feature.Value!))));
        // Made into a list at once, so that the broadcasts and the messages carry the same
        // mistakes; going through the query twice would draw new ones. The messages need clones,
        // as a node can have only one parent.
        var broadcasts = SettingsExamples.Broadcasts.Where(one => $"{one["type"]}" != "force_update").Select(Spoil).ToList();
        Text = new JsonObject
        {
            ["remoteConfig"] = remoteConfig,
            ["broadcasts"] = new JsonArray([.. broadcasts]),
            ["messages"] = new JsonArray([.. broadcasts.Select(one => one.DeepClone())]),
        }.ToJsonString();
    }

    public string Text { get; }

    /// <summary>What was mistyped, a line each.</summary>
    public List<string> Told { get; } = [];

    private JsonObject Spoil(JsonObject broadcast)
    {
        var spoiled = broadcast.DeepClone().AsObject();
        // Only the payload is spoiled; the type stays, so the broadcast can still be told apart.
        spoiled["payload"] = Spoil($"{broadcast["type"]}", broadcast["payload"] ?? new JsonObject());
        return spoiled;
    }

    private JsonNode? Spoil(string feature, JsonNode value)
    {
        // Wrapped in an object so that the value itself can be replaced too, and so that there is
        // always a place to choose.
        var root = new JsonObject { ["value"] = value.DeepClone() };
        var places = FindPlaces(root).ToList();
        var chosen = places[_random.Next(places.Count)];
        var mistake = ChooseMistake(chosen);
        // Told before the replacing, while the node still has its path: "$.value.offers[2].price"
        // is shown as ".offers[2].price" after the feature's name.
        Told.Add($"{feature}{chosen.GetPath()["$.value".Length..]}: {chosen.ToJsonString()} -> {mistake ?? "null"}");
        // In all entries of a list, since a player meets only one of them.
        foreach (var place in places.Where(place => NameOf(place) == NameOf(chosen)).ToList())
            place.ReplaceWith(mistake == null ? null : JsonNode.Parse(mistake));
        var spoiled = root["value"];
        // Released from the wrapper, or it could not be put under another parent.
        root.Remove("value");
        return spoiled;
    }

    private string? ChooseMistake(JsonNode place)
    {
        // One time in three any kind of value may come; otherwise numbers and texts get a wrong
        // value of their own kind.
        var mistakes = _random.Next(3) == 0 ? WrongKinds : place.GetValueKind() switch
        {
            JsonValueKind.Number => WrongNumbers,
            JsonValueKind.String => WrongTexts,
            _ => WrongKinds,
        };
        return mistakes[_random.Next(mistakes.Length)];
    }

    /// <summary>
    /// Without indices, "offers[0].price" and "offers[3].price" have the same name and are spoiled
    /// together.
    /// </summary>
    private static string NameOf(JsonNode place) => IndexInList().Replace(place.GetPath(), "");

    /// <summary>
    /// Yields each node before those inside it. Members that are null are dropped, so they are
    /// never chosen.
    /// </summary>
    private static IEnumerable<JsonNode> FindPlaces(JsonNode node) => (node switch
    {
        JsonObject record => record.Select(member => member.Value),
        JsonArray list => list,
        _ => [],
    }).OfType<JsonNode>().SelectMany(inner => FindPlaces(inner).Prepend(inner));

    [GeneratedRegex("""\[\d+\]""")]
    private static partial Regex IndexInList();
}
