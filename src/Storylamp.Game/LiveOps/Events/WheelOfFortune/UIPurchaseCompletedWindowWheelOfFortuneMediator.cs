using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A spin that was bought is shown by the wheel itself; here the player only hears that it failed.</summary>
public sealed class UIPurchaseCompletedWindowWheelOfFortuneMediator(UIPurchaseCompletedWindowWheelOfFortune window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowWheelOfFortune>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowWheelOfFortuneMediator";

    public override void Show(State state, Action? onClose)
    {
        if (state == State.Fail)
            base.Show(state, onClose);
        else
            SendNotification(WheelOfFortuneProxy.ShowWheelOfFortuneWindow);
    }
}
