/*
 * Opens one of four festival windows: the first condition that holds decides, and outside an
 * active festival nothing happens. The lobby icon and the promo window both send its name to get
 * here.
 */
namespace Storylamp.Game.LiveOps.Events;

/// <summary>Opens the window that fits the state of the festival.</summary>
public sealed class OpenNovelFestivalInfoCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "OpenNovelFestivalInfoCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var festival = facade.GetNovelFestivalProxy();
        if (!festival.IsFestivalActive())
            return;
        // Marked before the choice below, so the conditions read the state of a started festival.
        if (!festival.IsFestivalStarted())
            festival.SetFestivalStarted();
        // An available discount comes before the special offer, and both before the cooldown.
        if (festival.IsDiscountAvailable())
            facade.FindUINovelNotPurchasedDiscountWindowMediator()?.Show();
        else if (festival.IsSpecialOfferAvailable())
            facade.FindUINovelPurchasedDiscountWindowMediator()?.Show();
        else if (festival.IsFestivalBookLoaded())
            facade.FindUINovelCooldownWindowMediator()?.Show();
        else
            facade.FindUINovelReleasedWindowMediator()?.Show();
    }
}
