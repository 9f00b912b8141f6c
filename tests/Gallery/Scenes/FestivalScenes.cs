/*
 * Shows the windows of the novel festival, from the promo and the discounts to the release and the
 * completed purchase. Begin prepares the lobby, shop and promotions panel, adds a festival whose
 * first release lies a given number of hours back, and loads its windows. Discount, SpecialOffer
 * and Cooldown send the same command afterwards; the state set before it decides what the command
 * has to show.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Gallery.Scenes;

/// <summary>The festival of novels, some hours after its first release.</summary>
public static class FestivalScenes
{
    private const string Festival = "festival";
    private const string Novel = "ml9";

    public static async Task Promo(IFacade facade)
    {
        await Begin(facade);
        // Takes at most three covers. Books whose covers aren't loaded give null, which OfType
        // drops, so fewer may be shown.
        facade.GetUINovelPromoWindowMediator().window.ShowCovers(
            [.. facade.GetLoadedLobbyBooksProxy().books.Select(book => book.covers?.loading).OfType<Sprite>().Take(3)]);
        facade.GetUINovelPromoWindowMediator().Show();
    }

    public static async Task Discount(IFacade facade)
    {
        await Begin(facade);
        facade.SendNotification(OpenNovelFestivalInfoCommand.Name);
    }

    public static async Task SpecialOffer(IFacade facade)
    {
        await Begin(facade);
        // Records the first discount as bought for this festival id, so that the info command
        // moves on to the special offer.
        facade.GetPlayerPlaythroughProgressProxy().SetFestivalDiscountBought(Festival);
        facade.SendNotification(OpenNovelFestivalInfoCommand.Name);
    }

    public static async Task Cooldown(IFacade facade)
    {
        // Sixty hours lie beyond the 48 set as the duration of the discount offer, while the usual
        // 5 lie within it.
        await Begin(facade, hoursAgo: 60);
        facade.SendNotification(OpenNovelFestivalInfoCommand.Name);
    }

    public static async Task Released(IFacade facade)
    {
        await Begin(facade);
        facade.GetUINovelReleasedWindowMediator().Show();
    }

    public static async Task Bought(IFacade facade)
    {
        await Begin(facade);
        // The purchase must be known to the festival proxy, which is why this comes after Begin.
        var purchase = facade.GetNovelFestivalProxy().FindPurchase(UINovelNotPurchasedDiscountWindowMediator.Sku, default)!;
        facade.GetUIPurchaseCompletedWindowNovelFestivalMediator().Show(purchase, UIPurchaseCompletedWindowMediator.State.Success, null);
    }

    private static async Task Begin(IFacade facade, int hoursAgo = 5)
    {
        await LobbyScenes.Shelf(facade);
        await PreparedEconomy.AddShop(facade);
        await OfferScenes.LoadPromotionsPanel(facade);
        facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 2;
        // The releases are reckoned from the current UTC time, so the scene looks the same on any
        // day. With 5 hours the first novel is out and the second follows in 6 days and 19 hours.
        var first = facade.GetTimeServerProxy().GetUtcDateNow().AddHours(-hoursAgo);
        // Release dates are passed as text with the day first, in UTC; the format here has to stay
        // the one the festival reads.
        facade.GetNovelFestivalProxy().Add(new NovelFestivalVO(Festival, new NovelFestivalConfig
        {
            languages = ["en", "de", "es", "ar", "th"], discountOfferReward = 80, discountOfferDuration = 48,
            specialOfferReward = 100, specialOfferDuration = 48, bookPriceWithDiscount = 25, promoCovers = [Novel],
            novelReleases = [new() { bookId = Novel, releaseDateUtc = $"{first:dd.MM.yyyy HH:mm:ss}" }, new() { bookId = "ml10", releaseDateUtc = $"{first.AddDays(7):dd.MM.yyyy HH:mm:ss}" }],
        }));
        await new NovelFestivalInLobby(facade.GetNovelFestivalProxy(), facade).LoadWindows();
    }
}
