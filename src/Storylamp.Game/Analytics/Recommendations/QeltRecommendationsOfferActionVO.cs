/*
 * Carries one action from ReportOffer, whose executor may be null.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

public sealed class QeltRecommendationsOfferActionVO
{
    public PurchaseExecutor? purchaseExecutor;
    public ActionType actionType;
}
