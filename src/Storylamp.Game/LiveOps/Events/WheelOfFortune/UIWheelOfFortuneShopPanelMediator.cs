/*
 * Keeps the shop's wheel widget in step with the wheel proxy. It is redrawn when the shop is
 * shown, when the wheel window is asked for and on the spin event, and its button asks for that
 * window.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Leads from the shop to the wheel.</summary>
public sealed class UIWheelOfFortuneShopPanelMediator : UIShopCarouselOfferMediator<UIWheelWidget>
{
    public const string Name = "UIWheelOfFortuneShopPanelMediator";

    public UIWheelOfFortuneShopPanelMediator(UIWheelWidget widget, IFacade facade)
        : base(widget, Name, facade)
    {
        widget.Button.Click += (_, _) => SendNotification(WheelOfFortuneProxy.ShowWheelOfFortuneWindow);
        // Decided when the store opens, so a wheel that becomes active later waits for the next
        // opening.
        On(IShopWindow.StoreOpened, () => SetAdded(Wheel.IsActive()));
        OnAny(Refresh, WheelOfFortuneProxy.ShowWheelOfFortuneWindow, WheelOfFortuneProxy.WheelOfFortuneSpinEvent);
    }

    private WheelOfFortuneProxy Wheel => facade.GetWheelOfFortuneProxy();

    public override int priority => UIShopCarouselPriorities.WheelOfFortune;

    public override void OnShopShown()
    {
        base.OnShopShown();
        Refresh();
    }

    /// <summary>The wheel sells its spins itself.</summary>
    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;

    private void Refresh() => _ui.Refresh(Wheel.IsFreeSpinAvailable(), Wheel.IsPaidSpinAvailable());
}
