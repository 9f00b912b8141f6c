namespace Storylamp.Game.Platform;

/// <summary>What became of a purchase.</summary>
/// <param name="ProductIdentifier">The id of the product that was to be bought.</param>
/// <param name="Product">The product; null when the store does not know it.</param>
/// <param name="DeveloperPayload">The text that was given to the store with the purchase.</param>
/// <param name="Transaction">The payment, if there was one.</param>
/// <param name="Error">Why it failed, if it did.</param>
public sealed record QeltBankPurchaseResult(
    string ProductIdentifier,
    QeltBankProduct? Product,
    string DeveloperPayload,
    QeltBankTransaction? Transaction = null,
    QeltError? Error = null);
