using Storylamp.Game.Books;

namespace Storylamp.Game.Tests.Playing;

/// <summary>What a player would miss: the things bought, the premium choices owned, the gifts not spent, the chapters finished.</summary>
internal sealed record Belongings(IReadOnlySet<string> Purchases, IReadOnlySet<string> Choices, IReadOnlySet<string> Gifts, int Chapters)
{
    public static Belongings Of(TestGame game) => new(
        game.Facade.GetPlayerMonetaryDataProxy().purchases.GetPurchaseHistory().Select(purchase => purchase.source).ToHashSet(),
        BookProgressUtility.GetPremiumContentDataFor(game.Facade, WholeGame.PresentedBook)?.boughtPremiumChoices.ToHashSet() ?? [],
        game.Facade.GetCurrencyTrackingProxy().proxyData.keysReceivingSources.Select(gift => gift.source).ToHashSet(),
        (BookProgressUtility.GetChapterProgressFor(game.Facade, WholeGame.PresentedBook)?.chapterNumber ?? 1) - 1);

    public bool Include(Belongings other) =>
        other.Purchases.IsSubsetOf(Purchases) && other.Choices.IsSubsetOf(Choices) && other.Gifts.IsSubsetOf(Gifts) && other.Chapters <= Chapters;

    /// <summary>What is left of them for who goes on with other progress.</summary>
    public Belongings WithoutUnpaid() => new(Purchases, new HashSet<string>(), new HashSet<string>(), 0);

    public override string ToString() => $"[{string.Join(' ', Purchases)} | {string.Join(' ', Choices)} | {string.Join(' ', Gifts)} | {Chapters}]";
}
