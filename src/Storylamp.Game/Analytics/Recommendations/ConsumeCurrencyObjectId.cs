/*
 * Given to ReportSpend as the reason and carried as objectId in
 * QeltRecommendationsConsumeCurrencyVO.
 */
namespace Storylamp.Game.Analytics;

/// <summary>Why currency was spent.</summary>
public enum ConsumeCurrencyObjectId
{
    Undefined = 0,
    Ignored = 1,
    AudioCall = 2,
    Chapter = 3,
    Choice = 4,
    DayPass = 5,
    Discount = 6,
    ExclusiveCollectionBook = 7,
    Haircut = 8,
    HourPass = 9,
    Outfit = 10,
    GoldPass = 11,
}
