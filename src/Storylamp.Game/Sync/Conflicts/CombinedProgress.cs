using System.Globalization;
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Sync;

/// <summary>
/// Brings the books, gifts and achievements of one player's two devices together: what only one of them has read goes on, whichever
/// state the player has in all else. What that cost and paid there comes along. What both have bought or earned, such as the same
/// book, is one and not two: nobody pays twice, or gets anything twice.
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
    private const string AdsWatched = "adsWatchedSuccesfully";
    private const string Achievements = "achievements";

    /// <summary>The amounts by kind of ticket.</summary>
    private const string Tickets = "_ticketsAmount";

    private static readonly string[] CountedTickets = ["tickets0", "tickets1", "tickets2"];

    /// <summary>What stories and gifts change outside of their own records. Nothing else takes diamonds, keys or tickets.</summary>
    private static readonly string[] Counted =
    [
        Diamonds, Keys, PurchasedDiamonds, DiamondsSpent, PurchasedDiamondsSpent, PaidActions, ChaptersPlayed, AdsWatched, .. CountedTickets,
    ];

    /// <summary>What is paid once, and known on the other device from the books that come along.</summary>
    private static readonly string[] StorySources = ["end_chapter", "end_chapter_ad", "random_reward"];

    /// <summary>How much a state has of all that is counted and collected, and what of that came but once.</summary>
    public static Dictionary<string, int> CountAmounts(this SyncPublicPlayerState state, IEnumerable<Type> giftRecords) =>
        Counted.Select(key => KeyValuePair.Create(key, AmountOf(state, key)))
            .Concat(giftRecords.Where(typeof(ICollectionRecord).IsAssignableFrom).Select(type => (ICollectionRecord)ReadGifts(type, state))
                .Select(record => KeyValuePair.Create(record.Collection, record.Collected)))
            .Concat(giftRecords.Where(typeof(IStockRecord).IsAssignableFrom).SelectMany(type => ((IStockRecord)ReadGifts(type, state)).Stock)
                .CountBy(name => name))
            // Of a gift that is in stock, what is left counts.
            .Concat(ReadTracking(state).onceOnly).DistinctBy(entry => entry.Key).ToDictionary();

    /// <summary>
    /// A state together with the gifts and achievements of the other one and the books in which only that has read on. Books in which
    /// both have read on stay as they are here, and what they cost and paid there is given up with them. The state stays what it is
    /// where there is nothing to add, where both have spent the same diamonds, and where it lacks a payment, which is handed over by
    /// itself.
    /// </summary>
    /// <param name="state">The state that would go on.</param>
    /// <param name="other">The one that would be given up.</param>
    /// <param name="shared">The gains and places that both went on from.</param>
    /// <param name="amounts">What <see cref="CountAmounts"/> told then; empty when that is not known.</param>
    /// <param name="giftRecords">The classes of the records in the states that tell which gifts were taken.</param>
    public static SyncPublicPlayerState WithProgressOf(
        this SyncPublicPlayerState state, SyncPublicPlayerState other, IReadOnlyCollection<string> shared,
        IReadOnlyDictionary<string, int> amounts, IEnumerable<Type> giftRecords)
    {
        if (amounts.Count == 0 || !state.KeepsPurchases(other))
            return state;
        var readOn = other.GetBooks().Select(book => book.Id).Where(id => other.HasReadOn(id, state, shared))
            .ToLookup(id => state.HasReadOn(id, other, shared));
        var (books, givenUp) = (readOn[false].ToList(), readOn[true].ToHashSet());
        var achievements = CombineAchievements(state, other);
        var (own, theirs) = (ReadTracking(state), ReadTracking(other));
        var onBoth = theirs.onceOnly.Keys.Where(key => !amounts.ContainsKey(key) && own.onceOnly.ContainsKey(key)).ToHashSet();
        var leftOut = theirs.onceOnly
            .Where(entry => onBoth.Contains(entry.Key) || (!amounts.ContainsKey(entry.Key) && givenUp.Contains(entry.Key.Split(' ')[1])))
            // A price may have been lower on one of them.
            .ToDictionary(entry => entry.Key, entry => Math.Min(entry.Value, own.onceOnly.GetValueOrDefault(entry.Key, entry.Value)));
        foreach (var (what, change) in theirs.onceOnly.ExceptBy(leftOut.Keys, entry => entry.Key))
            own.onceOnly.TryAdd(what, change);
        var notAdded = CountChanges(
            leftOut, AmountOf(other, PurchasedDiamondsSpent) - amounts.GetValueOrDefault(PurchasedDiamondsSpent));
        // What the player gave up on the other device without this one knowing was not spent there.
        var hasGivenUp = other.GetValueOrDefault(GameStateMetadataProxy.GivenUpKey) is { } note
            && note != state.GetValueOrDefault(GameStateMetadataProxy.GivenUpKey);
        var hasGifts = false;
        Combine(Diamonds, own.diamondsReceivingSources, theirs.diamondsReceivingSources);
        Combine(Keys, own.keysReceivingSources, theirs.keysReceivingSources);
        foreach (var type in own.ticketsReceivingSources.Keys.Union(theirs.ticketsReceivingSources.Keys).ToList())
        {
            own.ticketsReceivingSources.TryAdd(type, new Stack<ReceivingSourceVO>());
            Combine(
                CurrencyTrackingProxy.CountedOf(type), own.ticketsReceivingSources[type],
                theirs.ticketsReceivingSources.GetValueOrDefault(type) ?? new Stack<ReceivingSourceVO>());
        }
        var records = giftRecords.Select(CombineGifts).ToList();
        if (books.Count == 0 && !hasGifts && achievements == state.GetValueOrDefault(Achievements))
            return state;
        var sums = Counted.ToDictionary(
            key => key, key => (long)AmountOf(state, key) + AmountOf(other, key) - notAdded[key] - BasisOf(key));
        if (sums[Diamonds] < 0)
            return state;
        // What is used up may leave a field that holds nothing, and so no entry.
        var renewed = records.SelectMany(record => SaveStateDataConverter.FieldsOf(record.GetType()), (_, field) => field.Key);
        var combined = new SyncPublicPlayerState(state.ExceptBy(renewed, entry => entry.Key));
        foreach (var (key, value) in SaveStateDataConverter.ConvertDataObjectsToDictionary([own, .. records]))
            combined[key] = value;
        foreach (var (key, sum) in sums.ExceptBy(CountedTickets, entry => entry.Key))
            combined[key] = Math.Clamp(sum, 0, int.MaxValue).ToString(CultureInfo.InvariantCulture);
        if (state.ContainsKey(Tickets) || other.ContainsKey(Tickets))
            combined[Tickets] = CountedTickets.Select(key => (int)Math.Clamp(sums[key], 0, int.MaxValue)).ToArray().ToJson();
        if (achievements != null)
            combined[Achievements] = achievements;
        foreach (var id in books)
            combined[id] = other[id];
        return combined;

        // Earlier versions did not write down how many tickets there were, nor videos.
        int BasisOf(string key) => amounts.TryGetValue(key, out var basis) ? basis
            : key == AdsWatched || CountedTickets.Contains(key) ? Math.Min(AmountOf(state, key), AmountOf(other, key)) : 0;

        // Spends what the other device has spent of the gains that both had, and adds what came there. Other gifts stay there: here,
        // the player may have taken them, too. What is left here of those that were given up there stays here.
        void Combine(string counted, Stack<ReceivingSourceVO> here, Stack<ReceivingSourceVO> there)
        {
            var left = there.ToLookup(gain => gain.id, gain => gain.amountLeft);
            var gains = here.Reverse().ToList();
            var known = gains.Where(gain => shared.Contains(gain.id) || onBoth.Contains($"{counted} {gain.id}"))
                .ToLookup(gain => !left.Contains(gain.id) && !theirs.onceOnly.ContainsKey($"{counted} {gain.id}")
                    && (hasGivenUp || own.onceOnly.ContainsKey($"{counted} {gain.id}")));
            foreach (var gain in known[false])
                gain.amountLeft = Math.Min(gain.amountLeft, left[gain.id].Sum());
            var others = there.Reverse().Where(gain => !shared.Contains(gain.id) && !onBoth.Contains($"{counted} {gain.id}")
                && gain.source != CurrencyTrackingProxy.StartingBalance).ToLookup(gain => StorySources.Contains(gain.source));
            var gifts = others[false].ExceptBy(gains.Select(gain => gain.id), gain => gain.id)
                .Where(gain => CurrencyTrackingProxy.RepeatedSources.Contains(gain.source)
                    || theirs.onceOnly.ContainsKey($"{counted} {gain.id}")).ToList();
            hasGifts |= gifts.Count > 0;
            here.Clear();
            foreach (var gain in gains.Where(gain => gain.amountLeft > 0)
                .Concat(others[true].ExceptBy(gains.Select(gain => gain.id), gain => gain.id)).Concat(gifts))
                here.Push(gain);
            notAdded[counted] += others[false].Except(gifts).Sum(gain => gain.amountLeft) - known[true].Sum(gain => gain.amountLeft);
        }

        IGiftsRecord CombineGifts(Type type)
        {
            var (record, added) = (ReadGifts(type, state), ReadGifts(type, other));
            var worth = record.Worth;
            if (record is ICollectionRecord collection)
                AddCollected(collection, (ICollectionRecord)added);
            else if (record is IStockRecord stock)
                AddStock(stock, (IStockRecord)added);
            else
                record.Add(added);
            hasGifts |= record.Worth != worth;
            return record;
        }

        void AddCollected(ICollectionRecord here, ICollectionRecord there)
        {
            var (before, isSame) = (here.Collected, here.Collection == there.Collection);
            here.Add(there);
            // Of what the one with less has, some was there before they parted.
            if (isSame)
            {
                var (less, more) = (Math.Min(before, there.Collected), Math.Max(before, there.Collected));
                here.Collected = more + Math.Max(less - amounts.GetValueOrDefault(here.Collection), 0);
            }
        }

        void AddStock(IStockRecord here, IStockRecord there)
        {
            var (mine, others) = (here.Stock.ToLookup(name => name), there.Stock.ToLookup(name => name));
            here.Add(there);
            here.Keep(name =>
            {
                var (less, more) = (Math.Min(mine[name].Count(), others[name].Count()), Math.Max(mine[name].Count(), others[name].Count()));
                // What both had and one has no more was used there.
                return amounts.TryGetValue(name, out var before) || (onBoth.Contains(name) && own.onceOnly.TryGetValue(name, out before))
                    ? Math.Max(less + more - before, 0)
                    : more;
            });
        }
    }

    private static IGiftsRecord ReadGifts(Type type, SyncPublicPlayerState state)
    {
        var record = (IGiftsRecord)Activator.CreateInstance(type)!;
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, record);
        return record;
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
        (counts[PaidActions], counts[DiamondsSpent], counts[PurchasedDiamondsSpent]) = (costs.Count, -costs.Sum(), purchased);
        counts[PurchasedDiamonds] -= purchased;
        return counts;
    }

    private static int AmountOf(SyncPublicPlayerState state, string key) => Math.Max(Array.IndexOf(CountedTickets, key) is var ticket and >= 0
        ? state.GetValueOrDefault(Tickets) is { } list ? list.FromJson<int[]>().ElementAtOrDefault(ticket) : 0
        : state.GetIntOrDefault(key), 0);
}
