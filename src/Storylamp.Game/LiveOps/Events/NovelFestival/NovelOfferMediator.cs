/*
 * Ties one festival pack, chosen by sku, to an offer popup. Show does nothing without an active
 * festival, FindPurchase gets the pack from the festival proxy, and GetPage builds the page for
 * subclasses. A completed purchase closes the popup, and a check each second closes it when time
 * runs out.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Sells one of the festival's packs until its time is up.</summary>
public abstract class NovelOfferMediator : OfferPopupMediator
{
    private readonly string _sku;
    private readonly OfferWindow _offerWindow;

    protected NovelOfferMediator(string name, string sku, OfferWindow offerWindow, OfferPopup window, IFacade facade)
        : base(name, window, facade)
    {
        _sku = sku;
        _offerWindow = offerWindow;
        On(NovelFestivalProxy.NovelOfferPurchased, CloseIfOpen);
        // A missing timeLeft counts as zero, so an open window without one closes at the next
        // tick.
        On(TickerCommand.OneSecondHasPassed, () => this.CloseWhenOver(timeLeft ?? TimeSpan.Zero, facade));
    }

    protected NovelFestivalProxy Festival => facade.GetNovelFestivalProxy();

    public override void Show(Action? onShown = null)
    {
        // An active festival implies that novelFestival is not null, which the next statement
        // relies on.
        if (!Festival.IsFestivalActive())
            return;
        window.Light.animationDelay = Festival.novelFestival!.config.animationStartDelay;
        base.Show(onShown);
    }

    protected OfferPage GetPage(string textKey)
    {
        // Needs an existing festival, as nothing is checked here. Without a purchase the page
        // simply has no items.
        var config = Festival.novelFestival!.config;
        return new OfferPage(
            config.infoHeader.OrDefault("#festival_title"), config.infoDescription.OrDefault(textKey), FindPurchase()?.GetItems() ?? [], PriceOf(_sku))
        {
            Emblem = "FestivalPicture",
        };
    }

    protected override PurchaseExecutor? FindPurchase() => Festival.FindPurchase(_sku, _offerWindow);

    protected override string Write(TimeSpan left) => left.ConvertToLocalizedTimerText(facade);
}
