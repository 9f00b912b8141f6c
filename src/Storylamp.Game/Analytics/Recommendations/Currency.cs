/*
 * Names what is gained or spent, in both ReportGain and ReportSpend.
 */
namespace Storylamp.Game.Analytics;

public enum Currency
{
    Undefined = 0,
    Ignored = 1,
    Diamonds = 2,
    Keys = 3,
    HaircutTicket = 4,
    OutfitTicket = 5,
    ChoiceTicket = 6,
    HourPass = 7,
    DayPass = 8,
    Coupon = 9,
    GoldPass = 10,
}
