using System.Text.Json.Nodes;
using Storylamp.Game.Platform;

namespace Storylamp.Play.Tests;

/// <summary>What the simulated store keeps beside the player's own records.</summary>
internal static class StorePurchases
{
    /// <summary>The transactions that are paid and not handed over yet. A subscription is always among the store's own.</summary>
    public static IReadOnlyList<string> ReadOpen(string data)
    {
        var file = Path.Combine(data, "store.json");
        var purchases = File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file))!["purchases"]!.AsArray() : [];
        return [.. purchases
            .Where(purchase => StoreProducts.TypeOf((string)purchase!["sku"]!) != QeltBankProductType.Subscription)
            .Select(purchase => (string)purchase!["transaction"]!)];
    }
}
