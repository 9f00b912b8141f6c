/*
 * Carries one gain from ReportGain in the AddCurrency notification.
 */
namespace Storylamp.Game.Analytics;

public sealed class QeltRecommendationsAddCurrencyVO
{
    public Currency currency;
    public float amount;
    public AddCurrencyObjectId objectId;
}
