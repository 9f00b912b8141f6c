using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIPurchaseCompletedWindowSaleBookPriceMediator(UIPurchaseCompletedWindowSaleBookPrice window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowSaleBookPrice>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowSaleBookPriceMediator";

    public override void Show(PurchaseExecutor executor, State state, Action? onClose)
    {
        if (executor.payload.FromJson<SaleBookPriceCoupon>() is { } coupon)
            window.Ticket.Show(coupon);
        if (state == State.Success)
            facade.GetSaleBookPriceProxy().TryActivate();
        base.Show(executor, state, onClose);
    }
}
