using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Brings the wheel into the lobby, and lets it offer a spin.</summary>
public sealed class WheelInLobby(IFacade facade)
{
    private static readonly (string Template, string Mediator)[] Windows =
    [
        ("WheelOfFortune/UIWheelOfFortuneButton", UIWheelOfFortuneButtonMediator.Name),
        ("UIPurchaseCompletedWindowWheelOfFortune", UIPurchaseCompletedWindowWheelOfFortuneMediator.Name),
        ("WheelOfFortune/UIWheelOfFortuneWindow", UIWheelOfFortuneWindowMediator.Name),
        ("WheelOfFortune/UIWheelOfFortuneWidget", UIWheelOfFortuneShopPanelMediator.Name),
    ];

    public async Task Run()
    {
        if (!facade.GetWheelOfFortuneProxy().TryActivate())
            return;
        await LoadWindows();
        facade.GetUIWheelOfFortuneWindowMediator().ShowParent();
    }

    public async Task LoadWindows()
    {
        foreach (var (template, mediator) in Windows)
            await facade.LoadWindow(template, mediator);
    }
}
