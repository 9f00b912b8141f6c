using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows what an offer holds and costs, counts down, and sells it. A derived class says what, and when to <see cref="Show"/>.</summary>
public abstract class OfferPopupMediator : ClosableWindowMediator<OfferPopup>
{
    protected OfferPopupMediator(string name, OfferPopup window, IFacade facade)
        : base(name, window, facade)
    {
        window.BuyButton.Click += (_, _) => Buy();
        On(TickerCommand.OneSecondHasPassed, RefreshTimer);
    }

    /// <summary>Nothing for an offer that does not end.</summary>
    protected virtual TimeSpan? timeLeft => null;

    /// <summary>The text around the countdown; without "{0}" the time stands at its end.</summary>
    protected virtual string timerKey => "#offer_ends_in";

    public override void Show(Action? onShown = null)
    {
        Fill();
        base.Show(onShown);
        if (FindPurchase() is { } purchase)
            this.ReportOffer(ActionType.View, purchase);
    }

    /// <summary>What is shown, asked for at each showing and with each <see cref="Fill"/>.</summary>
    protected abstract OfferPage GetPage();

    protected void Fill()
    {
        window.Fill(GetPage(), facade);
        window.SetTimer(FindTimerText());
    }

    /// <summary>What is sold; nothing if the offer has no product.</summary>
    protected abstract PurchaseExecutor? FindPurchase();

    protected virtual void Buy() => SendNotification(InitializePaymentCommand.Name, FindPurchase());

    protected string PriceOf(string? sku) => facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(sku);

    protected void CloseIfOpen()
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }

    /// <summary>Closes the window for good: the offer is over.</summary>
    protected void Leave()
    {
        if (window.IsVisible)
            Close(() => facade.RemoveMediator(mediatorName));
        else
            facade.RemoveMediator(mediatorName);
    }

    /// <summary>Tells how long the offer lasts; nothing when there is nothing to tell.</summary>
    protected virtual string? FindTimerText()
    {
        if (timeLeft is not { } left || left < TimeSpan.Zero)
            return null;
        var format = timerKey.ToLocalized(facade);
        return (format.Contains("{0}", StringComparison.Ordinal) ? format : format + " {0}").Replace("{0}", Write(left)).Trim();
    }

    protected virtual string Write(TimeSpan left) => left.ConvertToShortTimerText();

    private void RefreshTimer()
    {
        if (window.IsVisible && FindTimerText() is { } text)
            window.SetTimer(text);
    }
}
