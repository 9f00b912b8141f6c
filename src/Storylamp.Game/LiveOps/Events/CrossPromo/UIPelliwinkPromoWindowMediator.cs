/*
 * Connects the shared promo mediator to the Pelliwink proxy and gives it notification names of its
 * own.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class UIPelliwinkPromoWindowMediator(UIPelliwinkCrossPromoWindow window, IFacade facade)
    : UICrossPromoWindowMediator(Name, window, facade.GetPelliwinkCrossPromoProxy(), facade)
{
    public const string Name = "UIPelliwinkPromoWindowMediator";
    /// <summary>
    /// Prefixed with the mediator's name, so listeners can tell this promo's events from the
    /// other's.
    /// </summary>
    public const string WindowShown = Name + ".WindowShown";
    public const string LinkOpened = Name + ".LinkOpened";
    public const string WindowDeclined = Name + ".WindowDeclined";

    protected override string windowShown => WindowShown;

    protected override string linkOpened => LinkOpened;

    protected override string windowDeclined => WindowDeclined;

    /// <summary>
    /// Replaces the ordinary Close only after the link was opened; a refusal still goes through
    /// Close.
    /// </summary>
    protected override void CloseBehindLink() => CloseAtOnce();
}
