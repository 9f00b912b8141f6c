/*
 * Checks how prices are lowered by percentages, tickets and coupons. Prices are asked of the
 * discounts proxy, which also hands back a delegate that spends what the price rested on, so
 * asking and paying are separate steps. Coupons go from added, to redeemed for a book, to removed,
 * and the last test reads them back through a second storage proxy over the same facade.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Economy;

public sealed class DiscountsTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy();

    private CouponStorageProxy Coupons => _game.Facade.GetCouponStorageProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Halves go up: 15 less 30% is 10.5 and gives 11, and 7 less 50% is 3.5 and gives 4. The
    /// result has a floor of 1, which holds even for a price of 0, so the calculation alone cannot
    /// be used for free things.
    /// </summary>
    [Theory]
    [InlineData(15, 30, 11)]
    [InlineData(3, 50, 2)]
    [InlineData(7, 50, 4)]
    [InlineData(25, 20, 20)]
    [InlineData(25, 100, 1)]
    [InlineData(0, 20, 1)]
    public void A_percentage_is_taken_off_with_halves_up_and_never_to_nothing(int price, int percent, int expected) =>
        Assert.Equal(expected, DiscountsProxy.CalculatePriceWithDiscountPercentsInt(price, percent));

    [Fact]
    public void A_ticket_goes_before_a_coupon_and_is_spent_only_when_it_is_used()
    {
        // Content prices look for the coupon of the current book, so a chapter manifest for "ml1"
        // has to be registered first.
        PlayBook();
        Coupons.AddCoupon(new SaleBookPriceCoupon { broadcastId = "b", discount = 30 }, AddCurrencyObjectId.Ignored);
        Coupons.TryActivateCouponForBook(Coupons.GetRedeemableCoupon(), "ml1");
        _game.Facade.GetEventTicketProxy().AddTickets(EventTicketType.ChoiceTicket, 1, "test", AddCurrencyObjectId.Ignored);

        // The ticket makes the choice free, while the outfit and the call fall to the coupon: 15
        // less 30% is 11. The price is asked before anything is spent, so asking must not use up
        // the ticket.
        Assert.Equal((0, 11, 11), (Price(ContentType.StoryChoice, out var spend), Price(ContentType.Outfit), Price(ContentType.AudioCall)));
        Assert.True(spend(ConsumeCurrencyObjectId.Choice));
        Assert.Equal(11, Price(ContentType.StoryChoice));
    }

    [Theory]
    [InlineData(DiscountType.OutfitTicket)]
    [InlineData(DiscountType.SaleBookPriceCoupon)]
    [InlineData(DiscountType.HalloweenCoupon)]
    [InlineData(DiscountType.Subscription)]
    public void What_is_free_stays_free_with_a_discount_and_costs_no_ticket(DiscountType discount)
    {
        _game.Facade.GetEventTicketProxy().AddTickets(EventTicketType.OutfitTicket, 1, "test", AddCurrencyObjectId.Ignored);
        // A price of 0 must skip the percentage calculation, whose floor would turn it into 1. The
        // delegate still reports success, but takes no ticket from the stock.
        Assert.Equal(0, _game.Facade.GetDiscountsProxy().GetDiscountedPrice(discount, 0, out var spend));
        Assert.True(spend(ConsumeCurrencyObjectId.Outfit));
        Assert.Equal(1, _game.Facade.GetEventTicketProxy().GetTicketsAmount(EventTicketType.OutfitTicket));
    }

    [Fact]
    public void A_book_has_one_redeemed_coupon_and_the_best_is_offered_first()
    {
        foreach (var discount in new[] { 30, 50 })
            Coupons.AddCoupon(new HalloweenCoupon { broadcastId = $"b{discount}", discount = discount }, AddCurrencyObjectId.Ignored);
        // Both coupons are in the storage, yet one is offered: the greater discount of 50.
        Assert.Equal(50, Assert.Single(Coupons.GetRedeemableCoupons()).discount);

        Coupons.TryActivateCouponForBook(Coupons.GetRedeemableCoupon(), "ml1");
        // The 50 is used up by now, so this call tries the coupon of 30 and is refused with a log
        // line, leaving the first discount in force.
        Coupons.TryActivateCouponForBook(Coupons.GetRedeemableCoupon(), "ml1");
        Assert.Equal(50, Coupons.GetDiscountForBook("ml1"));
        Assert.Contains("Cannot redeem coupon b30 for book ml1", Assert.Single(_game.Log));
    }

    [Fact]
    public void Coupons_keep_their_kind_over_a_restart_and_a_removed_one_stays_away()
    {
        Coupons.AddCoupon(new SaleBookPriceCoupon { broadcastId = "a", discount = 30, sku = "x" }, AddCurrencyObjectId.Ignored);
        Coupons.AddCoupon(new HalloweenCoupon { broadcastId = "b", discount = 20 }, AddCurrencyObjectId.Ignored);
        Coupons.TryActivateCouponForBook(Coupons.GetRedeemableCoupon(CouponType.Halloween), "ml1");
        Coupons.RemoveActiveCoupon("ml1");

        // A new proxy has to rebuild its coupons from stored data, which shows that the concrete
        // type and its own field, sku, survive being written and read.
        var stored = new CouponStorageProxy(_game.Facade);
        Assert.Empty(stored.GetCouponsOfType(CouponType.Halloween));
        Assert.Equal("x", Assert.IsType<SaleBookPriceCoupon>(stored.GetRedeemableCoupon()).sku);
    }

    private void PlayBook() => _game.Facade.RegisterProxy(
        new CurrentChapterManifestProxy(new ChapterManifest { bookId = "ml", bookInSeries = 1, chapterNumber = 1 }, _game.Facade));

    private int Price(ContentType content) => Price(content, out _);

    private int Price(ContentType content, out Func<ConsumeCurrencyObjectId, bool> spend) =>
        _game.Facade.GetDiscountsProxy().GetDiscountedPrice(content, 15, out spend);
}
