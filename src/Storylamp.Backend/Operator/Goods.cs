using System.Globalization;
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Operator;

/// <summary>What an operator gives to a player, written like "diamonds=50,keys=2".</summary>
internal sealed class Goods
{
    /// <summary>The lowest version of the game that can hand over all of these.</summary>
    private const string Version = "1.0.0";

    /// <summary>Each at the place that is its number in the game; a day pass cannot be given.</summary>
    private static readonly string[] Names =
        ["diamonds", "keys", "outfitTickets", "haircutTickets", "choiceTickets", "", "hourPasses"];

    /// <summary>More is a slip, as in the settings.</summary>
    private const int MaxAmount = 20_000;

    private readonly Dictionary<string, int> _amounts;

    /// <exception cref="FormatException">The text is none of this kind.</exception>
    public Goods(string text)
    {
        var amounts = text.Split(',').Select(Read).ToList();
        _amounts = amounts.DistinctBy(pair => pair.Key).ToDictionary();
        if (_amounts.Count < amounts.Count)
            throw new FormatException($"\"{text}\" names something twice.");
    }

    /// <exception cref="FormatException">A code can bring no such thing.</exception>
    public string ToSupportCode() => _amounts.Keys.All(name => name is "diamonds" or "keys")
        ? new JsonObject(_amounts.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value))).ToJsonString()
        : throw new FormatException("A code brings \"diamonds\" and \"keys\" alone.");

    public string ToPayment() => new JsonObject
    {
        ["version"] = Version,
        ["rewards"] = ApiJson.List(_amounts.Select(pair => new JsonObject { ["type"] = Array.IndexOf(Names, pair.Key), ["amount"] = pair.Value })),
    }.ToJsonString();

    private static KeyValuePair<string, int> Read(string text)
    {
        var parts = text.Split('=');
        if (parts.Length != 2 || parts[0].Length == 0 || !Names.Contains(parts[0])
            || !long.TryParse(parts[1], NumberStyles.None, CultureInfo.InvariantCulture, out var amount) || amount == 0)
            throw new FormatException($"\"{text}\" should be like \"diamonds=50\"; there are {string.Join(", ", Names.Where(name => name.Length > 0))}.");
        return amount <= MaxAmount ? new(parts[0], (int)amount) : throw new FormatException($"\"{text}\" is more than 20000.");
    }
}
