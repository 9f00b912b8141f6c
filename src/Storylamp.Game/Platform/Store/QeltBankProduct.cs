namespace Storylamp.Game.Platform;

/// <summary>A product as the store describes it to this player.</summary>
/// <param name="Sku">The product's id.</param>
/// <param name="ProductType">Whether it can be bought again and again.</param>
/// <param name="Price">The price as text, with its currency.</param>
/// <param name="PriceMicros">The price in millionths of the currency.</param>
/// <param name="Currency">The currency's code, such as "USD".</param>
/// <param name="Title">What the store calls it.</param>
public sealed record QeltBankProduct(
    string Sku, QeltBankProductType ProductType, string Price, long PriceMicros, string Currency, string Title);
