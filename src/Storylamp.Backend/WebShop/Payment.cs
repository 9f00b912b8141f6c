namespace Storylamp.Backend.WebShop;

/// <summary>Something that was paid for in the browser.</summary>
/// <param name="Id">The same for as long as the payment is known.</param>
/// <param name="Product">What the web shop calls the thing.</param>
/// <param name="Payload">What the game gives for it: the lowest "version" that can, and a list of "rewards".</param>
/// <param name="Cents">The price, in hundredths of a US dollar.</param>
/// <param name="Date">When it was paid, in milliseconds since 1970.</param>
/// <param name="IsConsumed">Whether a game has handed it over.</param>
/// <param name="Error">Why a game could not; null when none has complained.</param>
public sealed record Payment(string Id, string Product, string Payload, int Cents, long Date, bool IsConsumed, string? Error);
