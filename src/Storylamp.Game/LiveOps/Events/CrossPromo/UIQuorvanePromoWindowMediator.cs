/*
 * Connects the shared promo mediator to the Quorvane proxy and gives it notification names of its
 * own. After the link it closes in the ordinary way, as CloseBehindLink is not overridden.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class UIQuorvanePromoWindowMediator(UIQuorvanePromoWindow window, IFacade facade)
    : UICrossPromoWindowMediator(Name, window, facade.GetQuorvanePromoProxy(), facade)
{
    public const string Name = "UIQuorvanePromoWindowMediator";
    public const string WindowShown = Name + ".WindowShown";
    public const string LinkOpened = Name + ".LinkOpened";
    public const string WindowDeclined = Name + ".WindowDeclined";

    protected override string windowShown => WindowShown;

    protected override string linkOpened => LinkOpened;

    protected override string windowDeclined => WindowDeclined;
}
