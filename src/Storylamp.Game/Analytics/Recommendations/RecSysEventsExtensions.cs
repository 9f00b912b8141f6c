
using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

public static class RecSysEventsExtensions
{
    /// <summary>Tells the recommendation service of a gain.</summary>
    public static void ReportGain(this INotifier notifier, Currency currency, float amount, AddCurrencyObjectId reason) =>
        notifier.SendNotification(
            RecSysEventsProxy.AddCurrency,
            new QeltRecommendationsAddCurrencyVO { currency = currency, amount = amount, objectId = reason });

    /// <summary>Tells the recommendation service of a spend.</summary>
    public static void ReportSpend(this INotifier notifier, Currency currency, float amount, ConsumeCurrencyObjectId reason) =>
        notifier.SendNotification(
            RecSysEventsProxy.ConsumeCurrency,
            new QeltRecommendationsConsumeCurrencyVO { currency = currency, amount = amount, objectId = reason });

    /// <summary>Tells the recommendation service what the player did with an offer.</summary>
    public static void ReportOffer(this INotifier notifier, ActionType action, PurchaseExecutor? executor) =>
        notifier.SendNotification(
            RecSysEventsProxy.OfferAction,
            new QeltRecommendationsOfferActionVO { purchaseExecutor = executor, actionType = action });
}
