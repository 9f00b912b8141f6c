/*
 * Lists the active subscriptions with the time left to each, and leads to buying or managing them.
 * The text is built again in each frame, so the time left counts down while the panel is open.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.DevTools;

/// <summary>Tells which subscriptions run, and ends them.</summary>
public sealed class SubscriptionDebugPanel : DebugPanel
{
    public SubscriptionDebugPanel(IFacade facade)
        : base("Subscription", facade)
    {
        AddText(DescribeSubscriptions);
        AddButtons(
            ("Subscribe", InGame(() => facade.GetPremiumSubscriptionProxy().BuySubscription(default))),
            ("Manage", InGame(facade.GetQeltControllerMediator().OpenSubscriptionsManager)));
    }

    private string DescribeSubscriptions()
    {
        var subscriptions = facade.GetSubscriptionsMediator();
        // Expiry is measured against the server proxy's clock, and one reading serves the whole
        // list.
        var now = facade.GetTimeServerProxy().GetUtcDateNow();
        var text = string.Join('\n', subscriptions.GetActiveSubscriptionsSkus().Select(
            sku => $"Active: {sku}\nExpires in {(subscriptions.GetExpirationDate(sku) - now).ConvertToShortTimerText()}"));
        return text.Length > 0 ? text : "No active subscriptions";
    }
}
