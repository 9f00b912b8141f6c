/*
 * Turns the payload of a store result or of a recorded purchase back into its PurchaseExecutor.
 * Both overloads go through TryRead, and on false the caller decides what to do: look elsewhere,
 * skip the payment or show nothing.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

public static class PurchaseResultExtensions
{
    /// <summary>Reads what was sold from the text that went to the store and back.</summary>
    public static bool TryGetExecutor(this QeltBankPurchaseResult purchase, [NotNullWhen(true)] out PurchaseExecutor? executor) =>
        TryRead(purchase.DeveloperPayload, out executor);

    /// <inheritdoc cref="TryGetExecutor(QeltBankPurchaseResult, out PurchaseExecutor?)"/>
    public static bool TryGetExecutor(this PurchaseVO purchase, [NotNullWhen(true)] out PurchaseExecutor? executor) =>
        TryRead(purchase.payload, out executor);

    /// <summary>
    /// Empty text gives false without a log entry, broken JSON gives false with one. Exceptions
    /// other than JsonException reach the caller.
    /// </summary>
    private static bool TryRead(string payload, [NotNullWhen(true)] out PurchaseExecutor? executor)
    {
        executor = null;
        if (payload.Length == 0)
            return false;
        try
        {
            executor = payload.FromJson<PurchaseExecutor>();
            return true;
        }
        catch (JsonException exception)
        {
            Ovrix.LogError("Couldn't parse executor data from developer payload.\n"
                + $"Payload content: {payload}\n{exception}");
            return false;
        }
    }
}
