/*
 * Keeps a product request going until it is accepted or its attempts run out. LoadProducts sets
 * the delegate, plans a timeout and asks the bank; the answer returns through StoreAnswers to
 * TakeProducts or TakeProductsError, which lead to Accept or RetryOrFail. Timeouts and retry
 * pauses share _nextStep, so at most one of them is pending. Accept may replace the bank with the
 * browser store and start loading again, after which purchases go there too.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.Platform;

/// <summary>Loads what the store sells, with retries, and passes purchases on to the store that serves this player.</summary>
public sealed class StoreBridge
{
    private const int MaxProductRetries = 5;
    private const double SecondsBetweenRequests = 3;
    private const double AnswerSeconds = 10;
    private const string AuthorizationMessage = "#lobby_authorization_required_google_play";
    private const string ConnectionMessage = "#message_store_connection_error";
    private const string WebViewCurrency = "RUB";

    private readonly IFacade _facade;
    private readonly IStoreBank _webViewBank;
    private readonly StoreAnswers _answers;
    private IStoreBank _bank;
    private int _productsRetriesLeft = MaxProductRetries;
    /// <summary>
    /// Cancels whichever step is pending, be it the answer timeout or the pause before a retry.
    /// </summary>
    private CancellationTokenSource _nextStep = new();

    public StoreBridge(IFacade facade, IStoreBank bank, IStoreBank webViewBank)
    {
        _facade = facade;
        _bank = bank;
        _webViewBank = webViewBank;
        _answers = new StoreAnswers(facade, this);
    }

    /// <summary>Whether the products were delivered in this run.</summary>
    public bool productsAlreadyLoaded { get; private set; }

    public bool isRestoringPurchases { get; private set; }

    /// <summary>Whether the store in the browser is used, which sells no subscriptions.</summary>
    public bool isWebViewBankActive => _bank == _webViewBank;

    /// <inheritdoc cref="IStoreBank.IsAsking"/>
    public bool isAsking => _bank.IsAsking;

    /// <summary>Asks for the products, up to five times.</summary>
    public void StartLoadingProducts()
    {
        _productsRetriesLeft = MaxProductRetries;
        LoadProducts();
    }

    public void PurchaseProduct(string sku, string developerPayload)
    {
        // TypeOf reports an unknown sku as Consumable, so this check stops known subscriptions but
        // lets unknown ids through.
        if (isWebViewBankActive && StoreProducts.TypeOf(sku) != QeltBankProductType.Consumable)
            Ovrix.LogError("Trying to purchase a product with unsupported type", QeltController.QeltLogChannel);
        else
            _bank.PurchaseProduct(sku, developerPayload);
    }

    public void RestorePurchase()
    {
        // The browser store is not asked to restore; completion is announced at once, so that
        // listeners still get their answer.
        if (isWebViewBankActive)
        {
            CompleteRestoration();
            return;
        }
        // Set before the bank is called, because StoreAnswers reads it to tell a restored
        // subscription from a new one.
        isRestoringPurchases = true;
        _bank.RestorePurchases();
    }

    public void OpenSubscriptionsManager() => _bank.OpenSubscriptionManager();

    internal void CompleteRestoration()
    {
        isRestoringPurchases = false;
        _facade.SendNotification(QeltController.PurchaseRestorationCompleted);
    }

    internal void TakeProducts(QeltBankProductsResponse response)
    {
        // A slow answer to an earlier attempt can arrive after a later one was accepted, and is
        // ignored here.
        if (productsAlreadyLoaded)
            return;
        if (response.ValidProducts.Count == 0)
        {
            Ovrix.LogError("Failed to load bank products, 0 products received", QeltController.QeltLogChannel);
            RetryOrFail(AuthorizationMessage);
        }
        else if (response.InvalidProductsIds.Count > 0)
        {
            Ovrix.LogWarning(
                "Received invalid products:\n" + string.Join(", ", response.InvalidProductsIds), QeltController.QeltLogChannel);
            RetryOrFail(ConnectionMessage);
        }
        else
        {
            Accept(response.ValidProducts);
        }
    }

    internal void TakeProductsError(QeltBankProductsResponse response)
    {
        if (productsAlreadyLoaded)
            return;
        Ovrix.LogWarning($"Received products error {response}", QeltController.QeltLogChannel);
        RetryOrFail(AuthorizationMessage);
    }

    private void Accept(IReadOnlyList<QeltBankProduct> products)
    {
        _facade.GetBankItemsProxy().UpdateBankProducts(products);
        // The first product's currency stands for the whole list, which TakeProducts has checked
        // is not empty. Once the bank is switched the first condition is false, so the second list
        // cannot cause another switch.
        if (!isWebViewBankActive && ShouldSwitchToWebViewStore(products[0].Currency))
        {
            _bank = _webViewBank;
            StartLoadingProducts();
            return;
        }
        // Stops the answer timeout, which would otherwise start a retry or report an error
        // although the products are there.
        _nextStep.Cancel();
        productsAlreadyLoaded = true;
        _facade.GetCurrentSplashLoadingProgressProxy().SetStoreDataLoaded(true);
        _facade.SendNotification(QeltController.ServicesInitialized);
    }

    private void LoadProducts()
    {
        // Counted before the request: the first attempt leaves 4 and the fifth leaves 0, so the
        // fifth failure is final. With no answers at all, the error comes after 5 × 10 + 4 × 3 =
        // 62 seconds.
        _productsRetriesLeft--;
        _bank.Delegate = _answers;
        // Planned before the request, so that whatever the answer plans next replaces the timeout.
        DoAfter(AnswerSeconds, () => RetryOrFail(ConnectionMessage));
        _bank.RequestProductsInfo(isWebViewBankActive ? StoreProducts.UniversalSorted : StoreProducts.All);
    }

    private void RetryOrFail(string messageKey)
    {
        if (_productsRetriesLeft > 0)
        {
            DoAfter(SecondsBetweenRequests, LoadProducts);
            return;
        }
        _nextStep.Cancel();
        _facade.SendNotification(ApplicationEvents.ErrorLoadingLobby, new QeltStoreException(messageKey));
    }

    /// <summary>Plans the next step in place of the one that was planned before.</summary>
    private void DoAfter(double seconds, Action step)
    {
        _nextStep.Cancel();
        _nextStep = new CancellationTokenSource();
        // The wait keeps its own token, since _nextStep may already hold a newer source by the
        // time the loop runs it.
        var cancel = _nextStep.Token;
        _facade.host.Loop.Start(async () =>
        {
            await _facade.host.Loop.RealSeconds(seconds, cancel);
            step();
        });
    }

    private bool ShouldSwitchToWebViewStore(string currency)
    {
        // Without a remote value the config is null, the pattern fails and the player stays with
        // the current store.
        var config = _facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<WebViewBankConfig?>(WebViewBankConfig.Key, null);
        return config is { enabled: true } && currency.Equals(WebViewCurrency, StringComparison.OrdinalIgnoreCase);
    }
}
