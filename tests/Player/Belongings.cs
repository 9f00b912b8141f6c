using Storylamp.Game.Books;

namespace Storylamp.Game.Tests.Playing;

/// <summary>
/// What a player would miss: the things bought, the premium choices owned, the gifts and passes not used, the chapters finished, the
/// books owned, and the answers given in those that only one device reads. All diamonds are there still, or were paid for a book.
/// </summary>
internal sealed record Belongings(
    IReadOnlySet<string> Purchases, IReadOnlySet<string> Choices, IReadOnlySet<string> Gifts, int Chapters, IReadOnlySet<string> Books,
    IReadOnlySet<string> Answers, int Diamonds, int Passes)
{
    public const int PriceOfBook = 7;
    public const int PriceOfAnswer = 1;

    public static readonly string[] SoldBooks = [.. Enumerable.Range(1, 9).Select(number => $"sold{number}")];
    public static readonly string[] OwnBooks = ["phone1", "tablet1"];

    public static Belongings Of(TestGame game) => new(
        game.Facade.GetPlayerMonetaryDataProxy().purchases.GetPurchaseHistory().Select(purchase => purchase.source).ToHashSet(),
        BookProgressUtility.GetPremiumContentDataFor(game.Facade, WholeGame.PresentedBook)?.boughtPremiumChoices.ToHashSet() ?? [],
        game.Facade.GetCurrencyTrackingProxy().proxyData.keysReceivingSources.Select(gift => gift.source).ToHashSet(),
        (BookProgressUtility.GetChapterProgressFor(game.Facade, WholeGame.PresentedBook)?.chapterNumber ?? 1) - 1,
        SoldBooks.Where(book => BookProgressUtility.GetPremiumContentDataFor(game.Facade, book)?.boughtChapters.Count > 0).ToHashSet(),
        OwnBooks.SelectMany(book => Enumerable.Range(1, AnswersIn(game, book)).Select(answer => $"{book}:{answer}")).ToHashSet(),
        game.Diamonds(),
        game.Facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount());

    /// <summary>What the player has had in all.</summary>
    public int Worth => Diamonds + PriceOfBook * Books.Count + PriceOfAnswer * Answers.Count;

    public static int AnswersIn(TestGame game, string book) =>
        Ink.Story.CountAnswers(BookProgressUtility.GetStoryStateFor(game.Facade, book)?.stateJson ?? "");

    public bool Include(Belongings other) =>
        other.Purchases.IsSubsetOf(Purchases) && other.Choices.IsSubsetOf(Choices) && other.Gifts.IsSubsetOf(Gifts) && other.Chapters <= Chapters
        && other.Books.IsSubsetOf(Books) && other.Answers.IsSubsetOf(Answers) && other.Worth <= Worth && other.Passes <= Passes;

    /// <summary>What is left of them for who goes on with other progress.</summary>
    public Belongings WithoutUnpaid() => new(
        Purchases, new HashSet<string>(), new HashSet<string>(), 0, new HashSet<string>(), new HashSet<string>(), 0, 0);

    public override string ToString() => $"[{string.Join(' ', Purchases)} | {string.Join(' ', Choices)} | {string.Join(' ', Gifts)} | {Chapters} | "
        + $"{string.Join(' ', Books)} | {string.Join(' ', Answers)} | {Diamonds} {Passes}]";
}
