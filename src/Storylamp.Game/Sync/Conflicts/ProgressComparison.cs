using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Sync;

/// <summary>Compares what players would miss: what they earned in all, bought and finished. What they spent since is no loss.</summary>
public static class ProgressComparison
{
    private static readonly Func<SyncPublicPlayerState, long>[] Totals =
    [
        state => state.GetTotalChaptersPlayed(),
        state => Sum(state, "diamonds", "diamondsSpent"),
        state => Sum(state, "purchasedDiamonds", "purchasedDiamondsSpent"),
        state => state.GetIntOrDefault("paidTimes"),
    ];

    /// <summary>Whether everything of the other state is in this one too.</summary>
    public static bool Keeps(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        state.KeepsGoods(other)
        && other.GetBooks().All(book => PlaceIn(state.GetBook(book.Id)).CompareTo(PlaceIn(book.Records)) >= 0);

    /// <summary>
    /// The same, together with what the other state has to spend and the places in its books. A gain that is not in this one was
    /// either spent there or never came there; only that of a shared one is known. Nor is a shared place a loss: whoever left it
    /// may have begun anew. What they have read since is one to whoever stayed there.
    /// </summary>
    /// <param name="state">The state that would go on.</param>
    /// <param name="other">The one that would be given up.</param>
    /// <param name="shared">The gains and places that both went on from.</param>
    /// <param name="countsLines">Whether the lines since the last answer count, too.</param>
    public static bool Keeps(
        this SyncPublicPlayerState state, SyncPublicPlayerState other, IReadOnlyCollection<string> shared, bool countsLines = false) =>
        state.KeepsGoods(other)
        && !other.GetGains().Except(state.GetGains()).Except(shared).Any()
        && other.GetBooks().Where(book => !IsShared(book.Id, book.Records, shared)).All(book =>
        {
            var own = state.GetBook(book.Id);
            return KeepsAnswers(own, book.Records, countsLines)
                && (HowFar(book.Records, countsLines) is (_, Answers: 0, Lines: 0) || !IsShared(book.Id, own, shared));
        });

    /// <summary>Whether nobody would have to read a chapter again from its beginning, or to give other answers there.</summary>
    public static bool KeepsReading(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        other.GetBooks().All(book => KeepsAnswers(state.GetBook(book.Id), book.Records, countsLines: false));

    /// <summary>Of the diamonds, keys, tickets and passes that the player was given and has not spent yet, an id for each gain.</summary>
    public static IReadOnlyList<string> GetGains(this SyncPublicPlayerState state)
    {
        var (currencies, passes) = (new CurrencyTrackingVO(), new BookPassesStorageVO());
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, currencies, passes);
        IEnumerable<IEnumerable<ReceivingSourceVO>> gains =
            [currencies.diamondsReceivingSources, currencies.keysReceivingSources, .. currencies.ticketsReceivingSources.Values];
        return
        [
            .. from gain in gains.SelectMany(gains => gains)
               where gain.source is not (CurrencyTrackingProxy.StartingBalance or KeysRestorationProxy.Source)
               select gain.id,
            .. from pass in passes.bookPasses ?? []
               where pass.state == BookPassStorageVO.State.InStock
               group pass by pass.startDate.Ticks into together
               from number in Enumerable.Range(1, together.Count())
               select $"pass {together.Key} {number}",
        ];
    }

    /// <summary>The records of each book that was begun, by the book's full id.</summary>
    public static IEnumerable<(string Id, SyncPublicPlayerState Records)> GetBooks(this SyncPublicPlayerState state) =>
        state.Where(entry => IsBook(entry.Value)).Select(entry => (entry.Key, Read(entry.Value)));

    /// <summary>Where the player is in each book, an id for each place.</summary>
    public static IEnumerable<string> GetPlaces(this SyncPublicPlayerState state) =>
        state.GetBooks().Select(book => IdOfPlace(book.Id, book.Records));

    private static SyncPublicPlayerState GetBook(this SyncPublicPlayerState state, string id) =>
        Read(state.GetValueOrDefault(id) ?? "{}");

    private static bool IsShared(string bookId, SyncPublicPlayerState book, IReadOnlyCollection<string> shared) =>
        shared.Contains(IdOfPlace(bookId, book));

    private static string IdOfPlace(string bookId, SyncPublicPlayerState book)
    {
        var place = $"{PlaceIn(book)} {book.GetValueOrDefault(nameof(StoryStateJsonDataVO.stateJson))}";
        return $"{bookId} {Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(place)))}";
    }

    /// <summary>Whether a book is as far in one state as in the other, by the same answers where both are in one chapter.</summary>
    private static bool KeepsAnswers(SyncPublicPlayerState own, SyncPublicPlayerState theirs, bool countsLines)
    {
        const string answers = nameof(CurrentChapterCustomStateVO.answers);
        return HowFar(own, countsLines).CompareTo(HowFar(theirs, countsLines)) >= 0
            && (PlaceIn(own) != PlaceIn(theirs)
                || (own.GetValueOrDefault(answers) ?? "").StartsWith(theirs.GetValueOrDefault(answers) ?? "", StringComparison.Ordinal));
    }

    private static ((int, bool) Place, int Answers, int Lines) HowFar(SyncPublicPlayerState book, bool countsLines) =>
        (PlaceIn(book), Ink.Story.CountAnswers(book.GetValueOrDefault(nameof(StoryStateJsonDataVO.stateJson)) ?? ""),
            countsLines ? book.GetIntOrDefault(nameof(CurrentChapterCustomStateVO.linesRead)) : 0);

    private static long Sum(SyncPublicPlayerState state, params string[] keys) =>
        keys.Sum(key => (long)Math.Max(state.GetIntOrDefault(key), 0));

    /// <summary>A book may have been bought in before a chapter was begun, and the other way round.</summary>
    private static bool IsBook(string value) => value.StartsWith('{')
        && (value.Contains($"\"{nameof(BookProgressCurrentChapterVO.chapterNumber)}\"", StringComparison.Ordinal)
            || value.Contains($"\"{nameof(PremiumContentSaveDataVO.boughtPremiumChoices)}\"", StringComparison.Ordinal));

    private static bool KeepsGoods(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        Totals.All(total => total(state) >= total(other))
        && KeepsList(state, other, "purchaseHistory")
        && other.GetBooks().All(book => SaveStateDataConverter.FieldsOf(typeof(PremiumContentSaveDataVO))
            .All(list => KeepsList(state.GetBook(book.Id), book.Records, list.Key)));

    /// <summary>Whoever has only opened a book is where those are who never did.</summary>
    private static (int, bool) PlaceIn(SyncPublicPlayerState book) =>
        (Math.Max(book.GetIntOrDefault(nameof(BookProgressCurrentChapterVO.chapterNumber)), BookProgressCurrentChapterVO.FirstChapter),
            book.GetBool(nameof(BookProgressCurrentChapterVO.hasCompleted)) == true);

    private static bool KeepsList(SyncPublicPlayerState state, SyncPublicPlayerState other, string key) =>
        !Elements(other, key).Except(Elements(state, key)).Any();

    private static List<string> Elements(SyncPublicPlayerState state, string key)
    {
        if (state.GetValueOrDefault(key) is not { } json)
            return [];
        using var list = JsonDocument.Parse(json);
        return [.. list.RootElement.EnumerateArray().Select(element => element.GetRawText())];
    }

    private static SyncPublicPlayerState Read(string json) => json.FromJson<SyncPublicPlayerState>();
}
