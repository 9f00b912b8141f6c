/*
 * Fills the packs popup of the sale and keeps its countdown going. ShowFrom notes how the player
 * came, resets the window, adds an entry for each product that resolves to a pack, and shows it.
 * The noted source later reaches the purchase through Sign. The end of the sale closes the window
 * if it is visible.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows the packs of the sale, with what the same price gives otherwise.</summary>
public sealed class UISale3xSeptember20WindowMediator : PacksPopupMediator
{
    public const string Name = "UISale3xSeptember20WindowMediator";

    /// <summary>Sent with a <see cref="Sale3xEventBuilder"/>.</summary>
    public const string AnalyticsOffer3xShown = "AnalyticsOffer3xShown";

    /// <summary>
    /// Has a value from the start, so that Sign can name a source even before the first ShowFrom.
    /// </summary>
    private Sale3xEventBuilder _opened = new(Sale3xType.sept20, Sale3xEventBuilder.Icon);

    public UISale3xSeptember20WindowMediator(PacksPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(TickerCommand.OneSecondHasPassed, RefreshTimer);
        On(Sale3xProxy.Sale3xEnded, () =>
        {
            if (window.IsVisible)
                Close();
        });
    }

    private Sale3xProxy Sale => facade.GetSale3xProxy();

    /// <param name="source">How the player came here, for analytics.</param>
    public void ShowFrom(string source)
    {
        _opened = new Sale3xEventBuilder(Sale3xType.sept20, source);
        window.Reset(OfferPalette.Rose, "#sale_title".ToLocalized(facade));
        // OfType also drops the nulls, so a product without a pack gets no entry.
        foreach (var pack in Sale3xProxy.GetProducts(Sale3xType.sept20).Select(FindPack).OfType<PurchaseExecutor>())
        {
            window.Add(pack, Describe(pack) with
            {
                CrossedAmount = Sale.GetNormalAmount(pack.originalSku), IsOnSale = true,
            });
        }
        RefreshTimer();
        Show();
        facade.GetTopMenuPanelMediator().PutOnTop();
        SendNotification(AnalyticsOffer3xShown, _opened);
    }

    protected override void Sign(PurchaseExecutor pack) => pack.source = _opened.PurchaseEventSource;

    private void RefreshTimer()
    {
        // Without an active sale the last timer text stays as it is.
        if (Sale.activeSale != null)
            window.SetTimer(Sale.GetActiveSaleTimeLeft().ConvertToShortTimerText());
    }
}
