/*
 * Fills in what CrossPromoProxy leaves open for one app: its save path, remote config, window and
 * lobby step.
 */
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells of the sister game.</summary>
public sealed class PelliwinkCrossPromoProxy(IFacade facade) : CrossPromoProxy(Name, AfterShowingStep.PelliwinkCrossPromo, facade)
{
    public const string Name = "PelliwinkCrossPromoProxy";

    public override CrossPromoApp App => CrossPromoApp.Pelliwink;

    /// <summary>
    /// Progress is stored under this path; another one would leave existing saves unread.
    /// </summary>
    protected override string _savePath => GetPath("pwcpp");

    protected override string RemoteConfigName => "pelliwink_cross_promo";

    /// <summary>
    /// Must equal the WindowTemplate name on UIPelliwinkCrossPromoWindow.
    /// </summary>
    protected override string WindowName => "UIPelliwinkCrossPromoWindow";

    protected override string WindowMediatorName => UIPelliwinkPromoWindowMediator.Name;
}
