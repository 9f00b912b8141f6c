/*
 * Carries one answer to a product request; a single invalid id makes StoreBridge reject it.
 */
namespace Storylamp.Game.Platform;

public sealed record QeltBankProductsResponse(
    IReadOnlyList<QeltBankProduct> ValidProducts, IReadOnlyList<string> InvalidProductsIds, QeltError? RequestError = null);
