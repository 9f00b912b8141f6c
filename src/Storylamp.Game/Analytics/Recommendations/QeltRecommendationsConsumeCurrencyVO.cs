/*
 * Carries one spend from ReportSpend in the ConsumeCurrency notification.
 */
namespace Storylamp.Game.Analytics;

public sealed class QeltRecommendationsConsumeCurrencyVO
{
    public Currency currency;
    public float amount;
    public ConsumeCurrencyObjectId objectId;
}
