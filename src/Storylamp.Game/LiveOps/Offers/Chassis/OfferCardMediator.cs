using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Keeps an offer's card in the shop while the offer runs, and sells it there. A derived class says what it holds, and calls
/// <see cref="Refresh"/> when that changes.
/// </summary>
public abstract class OfferCardMediator : UIShopCarouselOfferMediator<OfferCard>
{
    protected OfferCardMediator(string name, OfferCard card, IFacade facade)
        : base(card, name, facade)
    {
        card.BuyButton.Click += (_, _) => Take();
        On(IShopWindow.StoreOpened, Refresh);
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (!IsShopOpen)
                return;
            if (timeLeft > TimeSpan.Zero)
                card.SetTimer(Write(timeLeft));
            else
                Refresh();
        });
    }

    /// <summary>Its place in the carousel: beside the lucky offer, unless a derived class knows a better one.</summary>
    public override int priority => UIShopCarouselPriorities.LuckyOffer;

    protected abstract TimeSpan timeLeft { get; }

    protected bool IsShopOpen => facade.HasProxy(ShopOpenedMetaProxy.Name);

    public override PurchaseExecutor? GetPurchaseExecutorOrNull()
    {
        if (FindPurchase() is not { } purchase)
            return null;
        Shop.SetPurchaseExecutorPlace(purchase);
        return purchase;
    }

    /// <summary>What stands on the card; nothing while the offer doesn't run.</summary>
    protected abstract OfferPage? FindPage();

    protected abstract PurchaseExecutor? FindPurchase();

    protected virtual void Take() => SendNotification(InitializePaymentCommand.Name, GetPurchaseExecutorOrNull());

    protected virtual string Write(TimeSpan left) => left.ConvertToShortTimerText();

    /// <summary>Puts the card into the shop with what holds now, or takes it out.</summary>
    protected void Refresh()
    {
        var page = timeLeft > TimeSpan.Zero ? FindPage() : null;
        if (page is { Price: "" })
        {
            Ovrix.LogError($"Cannot find special offer product {FindPurchase()?.originalSku}");
            page = null;
        }
        if (page != null)
        {
            _ui.Fill(page, facade);
            _ui.SetTimer(Write(timeLeft));
            _ui.IsVisible = true;
        }
        SetAdded(page != null);
    }

    protected string PriceOf(string? sku) => facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(sku);
}
