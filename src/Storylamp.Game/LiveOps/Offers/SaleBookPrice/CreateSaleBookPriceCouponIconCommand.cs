using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Puts the icon of a coupon among those of the offers, one for each coupon; its body is the coupon.</summary>
public sealed class CreateSaleBookPriceCouponIconCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "CreateSaleBookPriceCouponIconCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var coupon = (SaleBookPriceCoupon)notification.body!;
        if (facade.GetMediator(UISaleBookPriceCouponIconMediator.GetFullName(coupon)) is UISaleBookPriceCouponIconMediator known)
        {
            known.SetCoupon(coupon);
            return;
        }
        var icon = new UISaleBookPriceCouponIcon(coupon);
        facade.host.Canvas.uiRoot.Children.Add(icon);
        icon.Init(facade);
        facade.RegisterMediator(icon.GetMediator(facade));
    }
}
