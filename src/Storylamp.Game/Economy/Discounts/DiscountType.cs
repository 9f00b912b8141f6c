/*
 * The first three share ContentType's numbers, because DiscountsProxy casts between them.
 */
namespace Storylamp.Game.Economy;

public enum DiscountType
{
    OutfitTicket = 0,
    HaircutTicket = 1,
    ChoiceTicket = 2,
    HourPass = 3,
    DayPass = 4,
    SaleBookPriceCoupon = 5,
    HalloweenCoupon = 6,
    GoldenPass = 7,
    Subscription = 8,
}
