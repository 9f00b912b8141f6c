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
    /// <summary>So many are soon read again. Nobody is asked for their sake.</summary>
    private const int FewLines = 10;

    /// <summary>What every player begins with. Progress on a device that was new and that of an account have no more in common.</summary>
    public static readonly IReadOnlyDictionary<string, int> AmountsOfNewPlayer = new Dictionary<string, int>
    {
        ["diamonds"] = PlayerMonetaryDataVO.StartingDiamonds,
        ["keys"] = PlayerMonetaryDataVO.StartingKeys,
        ["tickets0"] = 0,
        ["tickets1"] = 0,
        ["tickets2"] = 0,
        ["adsWatchedSuccesfully"] = 0,
    };

    private static readonly Func<SyncPublicPlayerState, long>[] Totals =
    [
        state => state.GetTotalChaptersPlayed(),
        state => Sum(state, "diamonds", "diamondsSpent"),
        state => Sum(state, "purchasedDiamonds", "purchasedDiamondsSpent"),
        state => state.GetIntOrDefault("paidTimes"),
    ];

    /// <summary>Whether everything of the other state is in this one too.</summary>
    public static bool Keeps(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        state.KeepsPurchases(other)
        && state.KeepsGoods(other)
        && other.GetBooks().All(book => PlaceIn(state.GetBook(book.Id)).CompareTo(PlaceIn(book.Records)) >= 0);

    /// <summary>
    /// The same, together with what the other state has to spend, and the places and names in its books. A gain that is not in this
    /// one was either spent there or never came there; that is known only of a shared one, and of what comes but once. Nor is a shared
    /// place a loss: whoever left it may have begun anew. What they have read since is one to whoever stayed there.
    /// </summary>
    /// <param name="state">The state that would go on.</param>
    /// <param name="other">The one that would be given up.</param>
    /// <param name="shared">The gains and places that both went on from.</param>
    /// <param name="countsLines">Whether a few lines since the last answer count, too.</param>
    public static bool Keeps(
        this SyncPublicPlayerState state, SyncPublicPlayerState other, IReadOnlyCollection<string> shared, bool countsLines = false) =>
        state.KeepsPurchases(other)
        && state.KeepsGoods(other)
        && !FindGains(other).Where(gain => gain.IsEarned).ExceptBy(ReadCurrencies(state).onceOnly.Keys, gain => $"{gain.Currency} {gain.Id}")
            .Select(gain => gain.Id).Except(state.GetGains()).Except(shared).Any()
        && other.GetBooks().Where(book => !IsShared(book.Id, book.Records, shared)).All(book =>
        {
            var own = state.GetBook(book.Id);
            return KeepsAnswers(own, book.Records, countsLines)
                && (!HasRead(book.Records, countsLines) || !IsShared(book.Id, own, shared))
                && !IsBegunAnew(book.Id, book.Records, own, shared);
        });

    /// <summary>Whether nobody would have to read a chapter again from its beginning, or to give other answers there.</summary>
    public static bool KeepsReading(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        other.GetBooks().All(book => KeepsAnswers(state.GetBook(book.Id), book.Records, countsLines: false));

    /// <summary>
    /// Whether one would miss a book of this state in the other one: something was bought in it, or read since both were one, or it was
    /// begun anew. Any line counts where the other one stayed. Where both have read, lines alone are none if the other one is as far,
    /// and answers if it has the same.
    /// </summary>
    public static bool HasReadOn(
        this SyncPublicPlayerState state, string bookId, SyncPublicPlayerState other, IReadOnlyCollection<string> shared)
    {
        var (own, theirs) = (state.GetBook(bookId), other.GetBook(bookId));
        if (!KeepsBought(theirs, own))
            return true;
        if (IsShared(bookId, own, shared) || IdOfPlace(bookId, own) == IdOfPlace(bookId, theirs))
            return false;
        if (IsBegunAnew(bookId, own, theirs, shared))
            return true;
        if (IsUntouched(own))
            return false;
        if (IsShared(bookId, theirs, shared) || IsUntouched(theirs))
            return true;
        var isNew = HowFar(own) is ((BookProgressCurrentChapterVO.FirstChapter, false), Answers: 0);
        var isSameWay = PlaceIn(own) == PlaceIn(theirs) && AnswersIn(own).Length > 0;
        return !((isNew || isSameWay || shared.Contains(IdOfAnswers(bookId, own))) && KeepsAnswers(theirs, own, countsLines: false));
    }

    /// <summary>Whether a book is at the same line in both states, with the same heroine.</summary>
    public static bool HasSameBook(this SyncPublicPlayerState state, SyncPublicPlayerState other, string bookId)
    {
        var (own, theirs) = (state.GetBook(bookId), other.GetBook(bookId));
        return IdOfPlace(bookId, own) == IdOfPlace(bookId, theirs) && NameIn(own) == NameIn(theirs);
    }

    /// <summary>Whether all that was paid in a store is in this state, too.</summary>
    public static bool KeepsPurchases(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        KeepsList(state, other, "purchaseHistory");

    /// <summary>What has changed in a state since an earlier one, and was paid since then.</summary>
    public static SyncPublicPlayerState Since(this SyncPublicPlayerState state, SyncPublicPlayerState earlier)
    {
        var (since, before) = (new PlayerMonetaryDataVO(), new PlayerMonetaryDataVO());
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, since);
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(earlier, before);
        return new SyncPublicPlayerState(state.Except(earlier))
        {
            [nameof(PlayerMonetaryDataVO.purchases)] = SaveStateDataConverter.SerializeValue(
                since.purchases.ExceptBy(before.purchases.Select(payment => payment.transactionId), payment => payment.transactionId).ToList()),
        };
    }

    /// <summary>What was earned, bought and finished, but for payments that would be handed over.</summary>
    public static bool KeepsGoods(this SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        Totals.All(total => total(state) >= total(other))
        && other.GetBooks().All(book => KeepsBought(state.GetBook(book.Id), book.Records));

    /// <summary>
    /// Whether a player would not notice which of both states goes on: with as much in them, and each book as far, by the same answers,
    /// of the same heroine, and either at the same line or read at the same minute.
    /// </summary>
    public static bool LooksLike(this SyncPublicPlayerState state, SyncPublicPlayerState other)
    {
        return Describe(state).SequenceEqual(Describe(other))
            && (Minute(state) == Minute(other) || state.GetPlaces().Order().SequenceEqual(other.GetPlaces().Order()));

        static long Minute(SyncPublicPlayerState state) => state.GetLastReadDate().Ticks / TimeSpan.TicksPerMinute;

        static IEnumerable<string> Describe(SyncPublicPlayerState state) =>
        [
            $"{state.GetDiamonds()} {state.GetKeys()} {state.GetTickets()} {state.GetTotalChaptersPlayed()}",
            .. FindGains(state).Where(gain => gain.Id.StartsWith("pass ", StringComparison.Ordinal)).Select(gain => gain.Currency).Order(),
            .. state.GetBooks().OrderBy(book => book.Id, StringComparer.Ordinal)
                .Select(book => $"{IdOfAnswers(book.Id, book.Records)} {NameIn(book.Records)}"),
        ];
    }

    /// <summary>Of the diamonds, keys, tickets and passes that the player was given and has not spent yet, an id for each gain.</summary>
    public static IEnumerable<string> GetGains(this SyncPublicPlayerState state) => FindGains(state).Select(gain => gain.Id);

    /// <summary>The records of each book that was begun, by the book's full id.</summary>
    public static IEnumerable<(string Id, SyncPublicPlayerState Records)> GetBooks(this SyncPublicPlayerState state) =>
        state.Where(entry => IsBook(entry.Value)).Select(entry => (entry.Key, Read(entry.Value)));

    /// <summary>Where the player is in each book, an id for each place, for the answers that led there and for the heroine.</summary>
    public static IEnumerable<string> GetPlaces(this SyncPublicPlayerState state) => state.GetBooks().SelectMany(book => (string[])
        [IdOfPlace(book.Id, book.Records), IdOfAnswers(book.Id, book.Records), PrefixOfName(book.Id) + NameIn(book.Records)]);

    /// <summary>Stands for all that a player would miss of a state. Lines since the last answer change nothing.</summary>
    public static string GetWorth(this SyncPublicPlayerState state) => Hash(string.Join('\n',
    [
        .. Totals.Select(total => $"{total(state)}"),
        .. Elements(state, "purchaseHistory"),
        .. state.GetGains().Order(StringComparer.Ordinal),
        .. from book in state.GetBooks().OrderBy(book => book.Id, StringComparer.Ordinal)
           let bought = SaveStateDataConverter.FieldsOf(typeof(PremiumContentSaveDataVO)).SelectMany(list => Elements(book.Records, list.Key))
           select $"{book.Id} {NameIn(book.Records)} {HowFar(book.Records)} {AnswersIn(book.Records)} {string.Join(' ', bought)}",
    ]));

    /// <summary>The player's records of one book; none if they never opened it.</summary>
    public static SyncPublicPlayerState GetBook(this SyncPublicPlayerState state, string id) =>
        Read(state.GetValueOrDefault(id) ?? "{}");

    /// <summary>Earlier versions did not write down the heroines.</summary>
    private static bool IsShared(string bookId, SyncPublicPlayerState book, IReadOnlyCollection<string> shared) =>
        shared.Contains(IdOfPlace(bookId, book))
        && (shared.Contains(PrefixOfName(bookId) + NameIn(book))
            || !shared.Any(id => id.StartsWith(PrefixOfName(bookId), StringComparison.Ordinal)));

    /// <summary>
    /// Whether the player has begun a book or its chapter anew that both devices had, and the other one does not know of it. They meant
    /// to, however little they have read since.
    /// </summary>
    private static bool IsBegunAnew(
        string bookId, SyncPublicPlayerState own, SyncPublicPlayerState theirs, IReadOnlyCollection<string> shared) =>
        TimesBegunAnew(own) > TimesBegunAnew(theirs) && shared.Any(id => id.StartsWith($"{bookId} ", StringComparison.Ordinal));

    private static int TimesBegunAnew(SyncPublicPlayerState book) =>
        book.GetIntOrDefault(nameof(BookProgressCurrentChapterVO.timesBegunAnew));

    private static string PrefixOfName(string bookId) => $"{bookId} name ";

    /// <summary>Whether nobody has read in a book, though it may have been bought or opened.</summary>
    private static bool IsUntouched(SyncPublicPlayerState book) =>
        HowFar(book) is ((BookProgressCurrentChapterVO.FirstChapter, false), Answers: 0) && LinesIn(book) == 0 && NameIn(book).Length == 0;

    private static string IdOfAnswers(string bookId, SyncPublicPlayerState book) =>
        $"{bookId} {HowFar(book)} {AnswersIn(book)}";

    private static string IdOfPlace(string bookId, SyncPublicPlayerState book) =>
        $"{bookId} {Hash($"{PlaceIn(book)} {book.GetValueOrDefault(nameof(StoryStateJsonDataVO.stateJson))}")}";

    private static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>Whether a player who left a book like this would miss it.</summary>
    private static bool HasRead(SyncPublicPlayerState book, bool countsLines) =>
        HowFar(book).Answers > 0 || LinesIn(book) > (countsLines ? 0 : FewLines);

    /// <summary>
    /// Whether a book is as far in one state as in the other, of the same heroine, and by the same answers where both are in one
    /// chapter.
    /// </summary>
    private static bool KeepsAnswers(SyncPublicPlayerState own, SyncPublicPlayerState theirs, bool countsLines)
    {
        var ahead = HowFar(own).CompareTo(HowFar(theirs));
        return (ahead > 0 || (ahead == 0 && LinesIn(own) >= LinesIn(theirs) - (countsLines ? 0 : FewLines)))
            && (NameIn(theirs).Length == 0 || NameIn(own) == NameIn(theirs))
            && (PlaceIn(own) != PlaceIn(theirs) || AnswersIn(own).StartsWith(AnswersIn(theirs), StringComparison.Ordinal));
    }

    private static string AnswersIn(SyncPublicPlayerState book) =>
        book.GetValueOrDefault(nameof(CurrentChapterCustomStateVO.answers)) ?? "";

    private static ((int, bool) Place, int Answers) HowFar(SyncPublicPlayerState book) =>
        (PlaceIn(book), Ink.Story.CountAnswers(book.GetValueOrDefault(nameof(StoryStateJsonDataVO.stateJson)) ?? ""));

    private static int LinesIn(SyncPublicPlayerState book) =>
        Math.Max(book.GetIntOrDefault(nameof(CurrentChapterCustomStateVO.linesRead)), 0);

    private static string NameIn(SyncPublicPlayerState book) => book.GetValueOrDefault(nameof(PlayerOverallDataVO.name)) ?? "";

    private static List<Gain> FindGains(SyncPublicPlayerState state)
    {
        var (currencies, passes) = (ReadCurrencies(state), new BookPassesStorageVO());
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, passes);
        IEnumerable<(string Currency, IEnumerable<ReceivingSourceVO> Gains)> stacks =
        [
            ("diamonds", currencies.diamondsReceivingSources), ("keys", currencies.keysReceivingSources),
            .. currencies.ticketsReceivingSources.Select(stack => (CurrencyTrackingProxy.CountedOf(stack.Key), (IEnumerable<ReceivingSourceVO>)stack.Value)),
        ];
        return
        [
            .. from stack in stacks
               from gain in stack.Gains
               select new Gain(
                   stack.Currency, gain.id, gain.source is not (CurrencyTrackingProxy.StartingBalance or KeysRestorationProxy.Source)),
            .. from pass in passes.bookPasses ?? []
               where pass.state == BookPassStorageVO.State.InStock
               group pass by pass.Origin into together
               from entry in together.Select((pass, index) => (pass.type, Number: index + 1))
               select new Gain($"{entry.type}", $"pass {together.Key} {entry.Number}", IsEarned: true),
        ];
    }

    private static CurrencyTrackingVO ReadCurrencies(SyncPublicPlayerState state)
    {
        var currencies = new CurrencyTrackingVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, currencies);
        return currencies;
    }

    private static long Sum(SyncPublicPlayerState state, params string[] keys) =>
        keys.Sum(key => (long)Math.Max(state.GetIntOrDefault(key), 0));

    /// <summary>A book may have been bought in before a chapter was begun, and the other way round.</summary>
    private static bool IsBook(string value) => value.StartsWith('{')
        && (value.Contains($"\"{nameof(BookProgressCurrentChapterVO.chapterNumber)}\"", StringComparison.Ordinal)
            || value.Contains($"\"{nameof(PremiumContentSaveDataVO.boughtPremiumChoices)}\"", StringComparison.Ordinal));

    private static bool KeepsBought(SyncPublicPlayerState own, SyncPublicPlayerState theirs) =>
        SaveStateDataConverter.FieldsOf(typeof(PremiumContentSaveDataVO)).All(list => KeepsList(own, theirs, list.Key));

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

    private readonly record struct Gain(string Currency, string Id, bool IsEarned);
}
