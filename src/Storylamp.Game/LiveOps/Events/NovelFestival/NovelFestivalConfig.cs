using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

[Broadcast("novel_festival")]
public sealed class NovelFestivalConfig : ICheckedRecord
{
    /// <summary>The diamonds that come with the discount.</summary>
    public int discountOfferReward;

    /// <summary>For how many hours after each release the discount is sold.</summary>
    public float discountOfferDuration;

    /// <summary>The diamonds that are sold later to who has the discount.</summary>
    public int specialOfferReward;

    /// <summary>For how many hours after each release they are sold.</summary>
    public float specialOfferDuration;

    public NovelConfig[] novelReleases = [];

    /// <summary>The codes of the languages that have the festival.</summary>
    public string[] languages = [];

    /// <summary>Seconds until the light first runs over the button that buys.</summary>
    public float animationStartDelay;

    /// <summary>What a novel costs in diamonds. For the price that is asked, the book's own counts, as it does for the next.</summary>
    public int bookPrice;

    public int bookPriceWithDiscount;

    // Texts of the interface; an empty one leaves the window's own.
    public string promoHeader = "";
    public string promoDescription = "";
    public string infoHeader = "";
    public string infoDescription = "";

    /// <summary>The full ids of the books whose covers announce the festival.</summary>
    public string[] promoCovers = [];

    /// <summary>One of the offers may be missing.</summary>
    public IEnumerable<string?> FindSlips() =>
    [
        Slip.OfList(novelReleases), Slip.OfList(languages),
        .. discountOfferDuration == 0 ? [] : new[] { Slip.OfAmount(discountOfferReward), Slip.OfHours(discountOfferDuration) },
        .. specialOfferDuration == 0 ? [] : new[] { Slip.OfAmount(specialOfferReward), Slip.OfHours(specialOfferDuration) },
    ];

    public IEnumerable<string?> FindDoubts() => [Slip.OfLanguages(languages)];

    /// <summary>What the discount saves depends on the novels.</summary>
    public string? FindOverprice() => specialOfferDuration == 0 ? null : Slip.OfPrice(
        UINovelPurchasedDiscountWindowMediator.Sku, [new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, specialOfferReward)], nameof(specialOfferReward));
}
