using System.Globalization;
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Sync;

/// <summary>
/// Brings the books of one player's two devices together: what only one of them has read goes on, whichever state the player
/// has in all else. What stories cost and paid there comes along, so that nobody pays twice, or gets anything twice.
/// </summary>
public static class CombinedProgress
{
    private const string Diamonds = "diamonds";
    private const string Keys = "keys";

    /// <summary>What stories change outside of their books' records. Nothing else takes diamonds or keys.</summary>
    private static readonly string[] Counted =
        [Diamonds, Keys, "purchasedDiamonds", "diamondsSpent", "purchasedDiamondsSpent", "payedActions", "totalChaptersPlayed"];

    private static readonly string[] SourcesInStories = ["end_chapter", "end_chapter_ad", "random_reward"];

    /// <summary>How much a state has of all that stories change.</summary>
    public static Dictionary<string, int> CountAmounts(this SyncPublicPlayerState state) =>
        Counted.ToDictionary(key => key, key => AmountOf(state, key));

    /// <summary>
    /// A state together with the books in which only the other one has read on. It stays what it is where there are none, where
    /// both have read on in one of them or have spent the same diamonds, and where it lacks a payment, which is handed over by itself.
    /// </summary>
    /// <param name="state">The state that would go on.</param>
    /// <param name="other">The one that would be given up.</param>
    /// <param name="shared">The gains and places that both went on from.</param>
    /// <param name="amounts">What <see cref="CountAmounts"/> told then; empty when that is not known.</param>
    public static SyncPublicPlayerState WithBooksOf(
        this SyncPublicPlayerState state, SyncPublicPlayerState other, IReadOnlyCollection<string> shared,
        IReadOnlyDictionary<string, int> amounts)
    {
        var books = other.GetBooks().Select(book => book.Id).Where(id => other.HasReadOn(id, state, shared)).ToList();
        if (amounts.Count == 0 || books.Count == 0 || !state.KeepsPurchases(other))
            return state;
        if (books.Exists(id => state.HasReadOn(id, other, shared)))
            return state;
        var (own, theirs) = (new CurrencyTrackingVO(), new CurrencyTrackingVO());
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, own);
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(other, theirs);
        var gifts = new Dictionary<string, int>
        {
            [Diamonds] = Combine(own.diamondsReceivingSources, theirs.diamondsReceivingSources, shared),
            [Keys] = Combine(own.keysReceivingSources, theirs.keysReceivingSources, shared),
        };
        var sums = Counted.ToDictionary(key => key, key =>
            (long)AmountOf(state, key) + AmountOf(other, key) - gifts.GetValueOrDefault(key) - amounts.GetValueOrDefault(key));
        if (sums[Diamonds] < 0)
            return state;
        var combined = new SyncPublicPlayerState(state);
        foreach (var (key, sum) in sums)
            combined[key] = Math.Clamp(sum, 0, int.MaxValue).ToString(CultureInfo.InvariantCulture);
        foreach (var (key, value) in SaveStateDataConverter.ConvertDataObjectsToDictionary(own))
            combined[key] = value;
        foreach (var id in books)
            combined[id] = other[id];
        return combined;
    }

    private static int AmountOf(SyncPublicPlayerState state, string key) => Math.Max(state.GetIntOrDefault(key), 0);

    /// <summary>Spends what the other device has spent of the shared gains, and adds what stories gave there.</summary>
    /// <returns>What is left there of other gifts. They stay there: here, the player may have taken them, too.</returns>
    private static int Combine(Stack<ReceivingSourceVO> own, Stack<ReceivingSourceVO> theirs, IReadOnlyCollection<string> shared)
    {
        var left = theirs.ToLookup(gain => gain.id, gain => gain.amountLeft);
        var here = own.Reverse().ToList();
        foreach (var gain in here.Where(gain => shared.Contains(gain.id)))
            gain.amountLeft = Math.Min(gain.amountLeft, left[gain.id].Sum());
        var added = theirs.Reverse().Where(gain => !shared.Contains(gain.id) && !here.Exists(known => known.id == gain.id))
            .ToLookup(gain => SourcesInStories.Contains(gain.source));
        own.Clear();
        foreach (var gain in here.Where(gain => gain.amountLeft > 0).Concat(added[true]))
            own.Push(gain);
        return added[false].Sum(gain => gain.amountLeft);
    }
}
