namespace Storylamp.Game.Platform;

/// <summary>A product of the store with its price in US dollars.</summary>
public sealed record StoreProduct(string sku, float price, QeltBankProductType type);
