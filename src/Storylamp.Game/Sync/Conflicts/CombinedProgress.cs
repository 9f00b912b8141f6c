using System.Globalization;
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Sync;

/// <summary>
/// Brings the books and achievements of one player's two devices together: what only one of them has read goes on, whichever state
/// the player has in all else. What that cost and paid there comes along. What both have bought or earned, such as the same book,
/// is one and not two: nobody pays twice, or gets anything twice.
/// </summary>
public static class CombinedProgress
{
    private const string Diamonds = "diamonds";
    private const string Keys = "keys";
    private const string PurchasedDiamonds = "purchasedDiamonds";
    private const string DiamondsSpent = "diamondsSpent";
    private const string PurchasedDiamondsSpent = "purchasedDiamondsSpent";
    private const string PaidActions = "payedActions";
    private const string ChaptersPlayed = "totalChaptersPlayed";
    private const string Achievements = "achievements";

    /// <summary>What stories change outside of their books' records. Nothing else takes diamonds or keys.</summary>
    private static readonly string[] Counted =
        [Diamonds, Keys, PurchasedDiamonds, DiamondsSpent, PurchasedDiamondsSpent, PaidActions, ChaptersPlayed];

    /// <summary>What is paid once, and known on the other device from the books and achievements that come along.</summary>
    private static readonly string[] CombinedSources = ["end_chapter", "end_chapter_ad", "random_reward", "achievement"];

    /// <summary>How much a state has of all that stories change, and what of that came but once.</summary>
    public static Dictionary<string, int> CountAmounts(this SyncPublicPlayerState state) =>
        Counted.Select(key => KeyValuePair.Create(key, AmountOf(state, key))).Concat(ReadTracking(state).onceOnly).ToDictionary();

    /// <summary>
    /// A state together with the achievements of the other one and the books in which only that has read on. Books in which both have
    /// read on stay as they are here, and what they cost and paid there is given up with them. The state stays what it is where there
    /// is nothing to add, where both have spent the same diamonds, and where it lacks a payment, which is handed over by itself.
    /// </summary>
    /// <param name="state">The state that would go on.</param>
    /// <param name="other">The one that would be given up.</param>
    /// <param name="shared">The gains and places that both went on from.</param>
    /// <param name="amounts">What <see cref="CountAmounts"/> told then; empty when that is not known.</param>
    public static SyncPublicPlayerState WithBooksOf(
        this SyncPublicPlayerState state, SyncPublicPlayerState other, IReadOnlyCollection<string> shared,
        IReadOnlyDictionary<string, int> amounts)
    {
        if (amounts.Count == 0 || !state.KeepsPurchases(other))
            return state;
        var readOn = other.GetBooks().Select(book => book.Id).Where(id => other.HasReadOn(id, state, shared))
            .ToLookup(id => state.HasReadOn(id, other, shared));
        var (books, givenUp) = (readOn[false].ToList(), readOn[true].ToHashSet());
        var achievements = CombineAchievements(state, other);
        if (books.Count == 0 && achievements == state.GetValueOrDefault(Achievements))
            return state;
        var (own, theirs) = (ReadTracking(state), ReadTracking(other));
        var leftOut = theirs.onceOnly
            .Where(entry => !amounts.ContainsKey(entry.Key)
                && (own.onceOnly.ContainsKey(entry.Key) || givenUp.Contains(entry.Key.Split(' ')[1])))
            // A price may have been lower on one of them.
            .ToDictionary(entry => entry.Key, entry => Math.Min(entry.Value, own.onceOnly.GetValueOrDefault(entry.Key, entry.Value)));
        foreach (var (what, change) in theirs.onceOnly.ExceptBy(leftOut.Keys, entry => entry.Key))
            own.onceOnly.TryAdd(what, change);
        var notAdded = CountChanges(
            leftOut, AmountOf(other, PurchasedDiamondsSpent) - amounts.GetValueOrDefault(PurchasedDiamondsSpent));
        // What the player gave up on the other device without this one knowing was not spent there.
        var hasGivenUp = other.GetValueOrDefault(GameStateMetadataProxy.GivenUpKey) is { } note
            && note != state.GetValueOrDefault(GameStateMetadataProxy.GivenUpKey);
        notAdded[Diamonds] += Combine(own.diamondsReceivingSources, theirs.diamondsReceivingSources, shared, hasGivenUp);
        notAdded[Keys] += Combine(own.keysReceivingSources, theirs.keysReceivingSources, shared, hasGivenUp);
        var sums = Counted.ToDictionary(
            key => key, key => (long)AmountOf(state, key) + AmountOf(other, key) - notAdded[key] - amounts.GetValueOrDefault(key));
        if (sums[Diamonds] < 0)
            return state;
        var combined = new SyncPublicPlayerState(state);
        foreach (var (key, sum) in sums)
            combined[key] = Math.Clamp(sum, 0, int.MaxValue).ToString(CultureInfo.InvariantCulture);
        foreach (var (key, value) in SaveStateDataConverter.ConvertDataObjectsToDictionary(own))
            combined[key] = value;
        if (achievements != null)
            combined[Achievements] = achievements;
        foreach (var id in books)
            combined[id] = other[id];
        return combined;
    }

    private static CurrencyTrackingVO ReadTracking(SyncPublicPlayerState state)
    {
        var record = new CurrencyTrackingVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, record);
        return record;
    }

    private static string? CombineAchievements(SyncPublicPlayerState state, SyncPublicPlayerState other)
    {
        if (!state.ContainsKey(Achievements) || !other.ContainsKey(Achievements))
            return state.GetValueOrDefault(Achievements);
        var (own, theirs) = (new PlayerPlaythroughProgressVO(), new PlayerPlaythroughProgressVO());
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, own);
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(other, theirs);
        own.achievements.Add(theirs.achievements);
        return SaveStateDataConverter.SerializeValue(own.achievements);
    }

    /// <summary>How much of each amount belongs to some of what came only once.</summary>
    /// <param name="onceOnly">These things.</param>
    /// <param name="purchasedSpent">How many bought diamonds were spent where they come from.</param>
    private static Dictionary<string, long> CountChanges(Dictionary<string, int> onceOnly, int purchasedSpent)
    {
        var changes = onceOnly.ToLookup(entry => entry.Key.Split(' ')[0], entry => (long)entry.Value);
        var costs = changes[Diamonds].Where(change => change < 0).ToList();
        // Bought diamonds are spent first.
        var purchased = Math.Clamp(purchasedSpent, 0, -costs.Sum());
        var counts = Counted.ToDictionary(key => key, key => changes[key].Sum());
        (counts[PaidActions], counts[DiamondsSpent]) = (costs.Count, -costs.Sum());
        (counts[PurchasedDiamonds], counts[PurchasedDiamondsSpent]) = (-purchased, purchased);
        return counts;
    }

    private static int AmountOf(SyncPublicPlayerState state, string key) => Math.Max(state.GetIntOrDefault(key), 0);

    /// <summary>Spends what the other device has spent of the shared gains, and adds what came once there.</summary>
    /// <returns>
    /// What is left there of other gifts, which stay there: here, the player may have taken them, too. What is left here of those
    /// that were given up there is taken off.
    /// </returns>
    private static int Combine(
        Stack<ReceivingSourceVO> own, Stack<ReceivingSourceVO> theirs, IReadOnlyCollection<string> shared, bool hasGivenUp)
    {
        var left = theirs.ToLookup(gain => gain.id, gain => gain.amountLeft);
        var here = own.Reverse().ToList();
        var known = here.Where(gain => shared.Contains(gain.id)).ToLookup(gain => hasGivenUp && !left.Contains(gain.id));
        foreach (var gain in known[false])
            gain.amountLeft = Math.Min(gain.amountLeft, left[gain.id].Sum());
        var added = theirs.Reverse().Where(gain => !shared.Contains(gain.id) && gain.source != CurrencyTrackingProxy.StartingBalance)
            .ToLookup(gain => CombinedSources.Contains(gain.source));
        own.Clear();
        foreach (var gain in here.Where(gain => gain.amountLeft > 0).Concat(added[true].ExceptBy(here.Select(gain => gain.id), gain => gain.id)))
            own.Push(gain);
        return added[false].Sum(gain => gain.amountLeft) - known[true].Sum(gain => gain.amountLeft);
    }
}
