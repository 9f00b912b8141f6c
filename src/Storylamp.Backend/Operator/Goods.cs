using System.Globalization;
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Operator;

/// <summary>What an operator gives to a player, written like "diamonds=50,keys=2".</summary>
internal static class Goods
{
    /// <summary>The lowest version of the game that can hand over all of these.</summary>
    private const string Version = "1.0.0";

    /// <summary>Each at the place that is its number in the game; a day pass cannot be given.</summary>
    private static readonly string[] Names =
        ["diamonds", "keys", "outfitTickets", "haircutTickets", "choiceTickets", "", "hourPasses"];

    /// <summary>More is a slip, as in the settings.</summary>
    private const int MaxAmount = 20_000;

    /// <summary>A code brings diamonds and keys alone.</summary>
    /// <exception cref="FormatException">The text is none of this kind.</exception>
    public static string ToSupportCode(string text) =>
        new JsonObject(Read(text, Names[..2]).Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value))).ToJsonString();

    /// <exception cref="FormatException">The text is none of this kind.</exception>
    public static string ToPayment(string text) => new JsonObject
    {
        ["version"] = Version,
        ["rewards"] = ApiJson.List(Read(text, Names).Select(pair => new JsonObject { ["type"] = Array.IndexOf(Names, pair.Key), ["amount"] = pair.Value })),
    }.ToJsonString();

    private static Dictionary<string, int> Read(string text, string[] names)
    {
        var amounts = text.Split(',').Select(part => ReadOne(part, names)).ToList();
        var all = amounts.DistinctBy(pair => pair.Key).ToDictionary();
        return all.Count == amounts.Count ? all : throw new FormatException($"\"{text}\" names something twice.");
    }

    private static KeyValuePair<string, int> ReadOne(string text, string[] names)
    {
        var parts = text.Split('=');
        if (parts.Length != 2 || parts[0].Length == 0 || !names.Contains(parts[0])
            || !long.TryParse(parts[1], NumberStyles.None, CultureInfo.InvariantCulture, out var amount) || amount == 0)
            throw new FormatException($"\"{text}\" should be like \"diamonds=50\"; there are {string.Join(", ", names.Where(name => name.Length > 0))}.");
        return amount <= MaxAmount ? new(parts[0], (int)amount) : throw new FormatException($"\"{text}\" is more than 20000.");
    }
}
