/*
 * Takes a snapshot of what a player owns with Of, so that a later one can be asked through Include
 * whether anything was lost.
 */
using Storylamp.Game.Books;

namespace Storylamp.Game.Tests.Playing;

/// <summary>What a player would miss: the things bought, the premium choices owned, the chapters finished.</summary>
internal sealed record Belongings(IReadOnlySet<string> Purchases, IReadOnlySet<string> Choices, int Chapters)
{
    /// <summary>
    /// The chapter number is that of the chapter being read, so one less is finished; without any
    /// progress it counts as 1, which gives 0.
    /// </summary>
    public static Belongings Of(TestGame game) => new(
        game.Facade.GetPlayerMonetaryDataProxy().purchases.GetPurchaseHistory().Select(purchase => purchase.source).ToHashSet(),
        BookProgressUtility.GetPremiumContentDataFor(game.Facade, WholeGame.PresentedBook)?.boughtPremiumChoices.ToHashSet() ?? [],
        (BookProgressUtility.GetChapterProgressFor(game.Facade, WholeGame.PresentedBook)?.chapterNumber ?? 1) - 1);

    public bool Include(Belongings other) =>
        other.Purchases.IsSubsetOf(Purchases) && other.Choices.IsSubsetOf(Choices) && other.Chapters <= Chapters;

    public override string ToString() => $"[{string.Join(' ', Purchases)} | {string.Join(' ', Choices)} | {Chapters}]";
}
