/*
 * Fills in what CrossPromoProxy leaves open for one app: its save path, remote config, window and
 * lobby step.
 */
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells of the second app.</summary>
public sealed class QuorvanePromoProxy(IFacade facade) : CrossPromoProxy(Name, AfterShowingStep.QuorvaneCrossPromo, facade)
{
    public const string Name = "QuorvanePromoProxy";

    public override CrossPromoApp App => CrossPromoApp.Quorvane;

    /// <summary>
    /// Must differ from the other promo's path, or the two would share one record.
    /// </summary>
    protected override string _savePath => GetPath("qvpp");

    protected override string RemoteConfigName => "quorvane_cross_promo";

    /// <summary>
    /// Must equal the WindowTemplate name on UIQuorvanePromoWindow.
    /// </summary>
    protected override string WindowName => "UIQuorvanePromoWindow";

    protected override string WindowMediatorName => UIQuorvanePromoWindowMediator.Name;
}
