using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What an operator says about the order of the icons; lower ones stand higher, and 0 is what the others have.</summary>
[OperatorValue("promotional_events_priorities", Form = typeof(PromotionsPriorityVO[]))]
public sealed class PromotionsPriorityVO : ICheckedRecord
{
    /// <summary>All that can be named; those of which there are several have more after an underscore.</summary>
    private static readonly string[] Icons =
    [
        UIStarterPackButtonMediator.Name, UIPiggyBankButtonMediator.Name, UILuckyOfferIconMediator.Name, UINesButtonMediator.Name,
        UIProgressOfferIconMediator.Name, UISeasonalOfferButtonMediator.Name, UIConversionPromoButtonMediator.Name,
        nameof(UISaleBookPriceCouponIconMediator), nameof(Sale3xType.sept20), UINovellFestivallButtonMediator.Name,
        UIEasterOfferPromoIconMediator.Name, UIHalloweenStartButtonMediator.Name, UIHalloweenCouponButtonMediator.Name,
        CalendarPromoIconMediator.Name, UIWeeklyCalendarIconMediator.Name, UIWheelOfFortuneButtonMediator.Name,
        UIBookPassButtonMediator.Name,
    ];

    public int priority;
    public string[] promotions = [];

    public IReadOnlyCollection<string> MayBeNegative => [nameof(priority)];

    public static bool IsIcon(string id) => Icons.Contains(id.Split('_')[0]);
}
