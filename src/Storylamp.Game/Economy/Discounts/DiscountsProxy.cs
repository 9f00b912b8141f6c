using Storylamp.Game.Analytics;
using Storylamp.Game.Story;

namespace Storylamp.Game.Economy;

/// <summary>
/// Decides what premium content costs. A book pass makes it free, else a ticket of its kind, else a coupon of the book
/// takes a part off, else the subscription does.
/// </summary>
public sealed class DiscountsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "DiscountsProxy";

    /// <summary>After these, what is on offer may cost something else. A ticket that is spent changes no price but the one it has paid.</summary>
    public static readonly string[] Changes =
    [
        BookPassesStorageProxy.OnPassActivated, BookPassesStorageProxy.OnPassFinished, CurrencyTrackingProxy.OnTicketsAdded,
        SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired,
    ];

    private static readonly Func<ConsumeCurrencyObjectId, bool> NothingToSpend = _ => true;

    /// <summary>A price with a part of it (0 to 1) taken off; halves round up, and it is never below 1.</summary>
    public static int CalculatePriceWithDiscount(int price, float discount) =>
        Math.Max((int)MathF.Round((1 - discount) * price, MidpointRounding.AwayFromZero), 1);

    public static int CalculatePriceWithDiscountPercentsInt(int price, int discountPercent) =>
        CalculatePriceWithDiscount(price, discountPercent / 100f);

    /// <summary>The discount on content of the current chapter's book; null for none.</summary>
    public DiscountType? GetDiscountType(ContentType contentType)
    {
        var bookId = CurrentBookId();
        return PassDiscount(bookId) ?? TicketDiscount(contentType) ?? CouponDiscount() ?? SubscriptionDiscount();
    }

    public int GetDiscountedPrice(ContentType contentType, int price, out Func<ConsumeCurrencyObjectId, bool> spendAction) =>
        GetDiscountedPrice(GetDiscountType(contentType), price, out spendAction);

    /// <summary>The price to charge.</summary>
    /// <param name="spendAction">Uses the discount up, and tells whether it could. Called before the price is charged.</param>
    public int GetDiscountedPrice(DiscountType? discountType, int price, out Func<ConsumeCurrencyObjectId, bool> spendAction)
    {
        spendAction = NothingToSpend;
        // What is free for everybody costs nobody a ticket or a diamond.
        if (price <= 0)
            return 0;
        switch (discountType)
        {
            case DiscountType.OutfitTicket or DiscountType.HaircutTicket or DiscountType.ChoiceTicket:
                var ticket = (EventTicketType)discountType;
                spendAction = reason => facade.GetNeverendingSaleProxy().TrySpendTicket(ticket, reason);
                return facade.GetEventTicketProxy().GetTicketsAmount(ticket) > 0 ? 0 : price;
            case DiscountType.HourPass or DiscountType.DayPass or DiscountType.GoldenPass:
                return 0;
            case DiscountType.SaleBookPriceCoupon or DiscountType.HalloweenCoupon:
                return CalculatePriceWithDiscountPercentsInt(price, FindCouponForCurrentBook()?.discount ?? 0);
            case DiscountType.Subscription:
                return CalculatePriceWithDiscount(price, facade.GetPremiumSubscriptionProxy().GetPremiumDiscount());
            default:
                return price;
        }
    }

    /// <summary>The coupon that is redeemed for the book being read.</summary>
    public GenericCoupon? FindCouponForCurrentBook() =>
        CurrentBookId() is { } bookId ? facade.GetCouponStorageProxy().GetActiveCouponForBook(bookId) : null;

    private string? CurrentBookId() => facade.FindCurrentChapterManifestProxy()?.manifest.GetFullId();

    private DiscountType? PassDiscount(string? bookId)
    {
        var pass = bookId == null ? null : facade.GetBookPassesStorageProxy().GetActivePassOrNullForBook(bookId);
        return pass?.type switch
        {
            BookPassStorageVO.Type.Gold => DiscountType.GoldenPass,
            BookPassStorageVO.Type.Day => DiscountType.DayPass,
            BookPassStorageVO.Type.Hour => DiscountType.HourPass,
            _ => null,
        };
    }

    // Outfit, haircut and choice have the same numbers as content, as tickets and as discounts.
    private DiscountType? TicketDiscount(ContentType contentType) =>
        facade.GetEventTicketProxy().GetTicketsAmount((EventTicketType)contentType) > 0 ? (DiscountType)contentType : null;

    private DiscountType? CouponDiscount() => FindCouponForCurrentBook()?.couponType switch
    {
        CouponType.Halloween => DiscountType.HalloweenCoupon,
        CouponType.SaleBookPrice => DiscountType.SaleBookPriceCoupon,
        _ => null,
    };

    private DiscountType? SubscriptionDiscount() =>
        facade.GetPremiumSubscriptionProxy().HasActiveSubscription() ? DiscountType.Subscription : null;
}
