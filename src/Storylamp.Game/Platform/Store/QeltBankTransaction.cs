namespace Storylamp.Game.Platform;

/// <param name="TransactionIdentifier">One for each payment.</param>
/// <param name="AndroidRawPurchase">The store's own record of the purchase, as JSON.</param>
public sealed record QeltBankTransaction(string TransactionIdentifier, string AndroidRawPurchase);
