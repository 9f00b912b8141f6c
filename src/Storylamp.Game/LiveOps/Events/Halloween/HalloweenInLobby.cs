/*
 * Loads the quiz's windows and icons from one table, and has the two icons refreshed.
 * HalloweenProxy loads them only while the event is active, but refreshes the icons even when it
 * is not, so that they can follow its end.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Brings the quiz's windows and icons into the lobby.</summary>
public sealed class HalloweenInLobby(IFacade facade)
{
    private static readonly (string Template, string Mediator)[] Windows =
    [
        ("UIHalloweenPromoWindow", UIHalloweenPromoWindowMediator.Name),
        ("UIHalloweenStartWindow", UIHalloweenStartWindowMediator.Name),
        ("UIHalloweenQuizWindow", UIHalloweenQuizWindowMediator.Name),
        ("UIHalloweenEndWindow", UIHalloweenEndWindowMediator.Name),
        ("UIPurchaseCompletedWindowHalloween", UIPurchaseCompletedWindowHalloweenMediator.Name),
        ("UIHalloweenCouponWindow", UIHalloweenCouponWindowMediator.Name),
        ("UIHalloweenStartButton", UIHalloweenStartButtonMediator.Name),
        ("UIHalloweenCouponButton", UIHalloweenCouponButtonMediator.Name),
    ];

    public async Task LoadWindows()
    {
        // One is loaded after another; if one throws, those after it are not loaded.
        foreach (var (template, mediator) in Windows)
            await facade.LoadWindow(template, mediator);
    }

    public void RefreshIcons()
    {
        // The icons may not be there, as without an active event nothing loads them.
        facade.FindUIHalloweenStartButtonMediator()?.RefreshState();
        facade.FindUIHalloweenCouponButtonMediator()?.RefreshState();
    }
}
