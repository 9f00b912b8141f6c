/*
 * Passes completed purchases and top-ups on to the proxy, which then extends the current offer or
 * sets another rung pending.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Tells the ladder of other purchases.</summary>
public sealed class TargetBundlesMediator : Mediator
{
    public const string Name = "TargetBundlesMediator";

    public TargetBundlesMediator(TargetBundlesProxy bundles, IFacade facade)
        : base(Name, facade)
    {
        // Purchases of target bundles arrive here too; the proxy ignores them in this handler.
        On<PurchaseExecutor>(PurchaseSuccessfulCommand.PurchaseExecuted, bundles.OnAnyPurchaseCompleted);
        On(TopUpsProxy.PurchaseCompleted, bundles.OnTopupCompleted);
    }
}
