namespace Storylamp.Game.Sync;

/// <summary>The record of things that each are there until the player has used them up, such as coupons.</summary>
public interface IStockRecord : IGiftsRecord
{
    /// <summary>
    /// A name for each thing, the same on each of the player's devices. What is in use has another one than before. Where a thing can
    /// be had but once, <see cref="Analytics.CurrencyTrackingProxy.NoteOnce"/> knows it by that name.
    /// </summary>
    IEnumerable<string> Stock { get; }

    string IGiftsRecord.Worth => string.Join('\n', Stock.Order(StringComparer.Ordinal));

    /// <summary>Takes away what the player has used up on one of the devices, after all of the other one's was added.</summary>
    /// <param name="countLeft">Tells how many are left of a name.</param>
    void Keep(Func<string, int> countLeft);
}
