/*
 * Leads the start of the outside services through one chain of awaited steps, where a step begins
 * only when the one before has ended. Initialize is the entry; AskAge, AskForAgreement and LogIn
 * are its parts, and Answer puts a time limit on what they wait for. The splash's progress flags
 * show how far the chain has come. A failed age check is only reported, while other failures end
 * the chain and reach the caller, which may call Initialize again.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.Platform;

/// <summary>
/// Starts the publisher's services, once for each run: age, data protection, consent, the service itself, the player's
/// login, and the store.
/// </summary>
public sealed class QeltController(IFacade facade, PlatformServices platform)
{
    public const string QeltLogChannel = "QELT";
    public const string LoggedIn = "QELT_LoggedIn";
    public const string ServicesInitialized = "QELT_ServicesInitialized";
    public const string SomethingWentWrong = "QELT_SomethingWentWrong";
    public const string PurchaseSuccess = "QELT_PurchaseSuccess";
    public const string WebViewPurchaseSuccess = "QELT_WebView_PurchaseSuccess";
    public const string PurchaseFailed = "QELT_PurchaseFailed";
    public const string PurchaseCancelled = "QELT_PurchaseCancelled";
    public const string PendingPurchase = "QELT_PendingPurchase";
    public const string PurchaseRestored = "QELT_PurchaseRestored";
    public const string PurchaseRestorationCompleted = "QELT_PurchaseRestorationCompleted";
    public const string SavePaymentGroupBeforeTransaction = "SavePaymentGroupBeforeTransactionCommand";

    /// <summary>How long an outside service may take to answer.</summary>
    public const double Patience = 30;

    /// <summary>How long the player may take to answer a service's own question.</summary>
    private const double PlayersPatience = 300;

    private const string ConsentNoticeId = "storylamp";

    public StoreBridge store { get; } = new(facade, platform.Bank, platform.WebViewBank);

    private readonly QeltAdMediation _adReports = new(platform.Ads, platform.Session);

    public NotificationAnswers notifications { get; } = new(facade);

    private CurrentSplashLoadingProgressProxy progress => facade.GetCurrentSplashLoadingProgressProxy();

    /// <summary>The store's token of a purchase; null when its record cannot be read.</summary>
    public static string? GetPurchaseToken(QeltBankPurchaseResult purchase)
    {
        // A purchase without a transaction also ends in the catch, because reading through null
        // throws; the caller gets null instead of an exception.
        try
        {
            return purchase.Transaction!.AndroidRawPurchase.FromJson<AndroidPurchaseInfo>().purchaseToken;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Cannot get subscription purchase token: {exception.Message}\n{exception.StackTrace}", QeltLogChannel);
            return null;
        }
    }

    /// <exception cref="TimeoutException">A service does not answer.</exception>
    /// <exception cref="InvalidOperationException">The login did not work.</exception>
    public async Task Initialize()
    {
        // A start that failed may be repeated, and the proxy from the earlier try is then kept.
        if (!facade.HasProxy(BankItemsProxy.Name))
            facade.RegisterProxy(new BankItemsProxy(facade));
        // All three flags go back to false first, so that a repeated start does not show steps of
        // the last one as done.
        progress.SetQeltInitialzed(false);
        progress.SetQeltLoggedIn(false);
        progress.SetStoreDataLoaded(false);
        await AskAge();
        await AskForAgreement();
        platform.Notifications.Delegate = notifications;
        facade.GetConsentController().Init(ConsentNoticeId);
        // Session.Start comes after this wait, so the service does not run before the consent
        // status is known. Unlike the age check, a timeout here stops the start.
        await Answer(facade.GetConsentController().ReceiveConsentStatusTask, PlayersPatience);
        platform.Session.Start(new QeltServiceParams(StoreProducts.ApplicationId, CrashReportEnabled: true));
        _adReports.StartModule();
        progress.SetQeltInitialzed(true);
        await LogIn();
        // Loading is only begun here; Initialize ends without waiting for the products.
        store.StartLoadingProducts();
    }

    private async Task AskAge()
    {
        platform.AgeGate.DisableAccessForUnderagedUsers = true;
        // An error or a timeout in the age check is reported and the start goes on.
        try
        {
            await Answer(platform.AgeGate.ShowFlowIfNeeded(), PlayersPatience);
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
        }
    }

    private async Task AskForAgreement()
    {
        // The task is kept because Answer returns no value: Answer waits for it within the limit,
        // and the second await then reads the finished result at once.
        var shouldShow = platform.DataProtection.ShouldShowAgreement();
        await Answer(shouldShow);
        if (await shouldShow == QeltGDPRShowReason.None)
            return;
        var closed = new TaskCompletionSource();
        facade.GetGdprWindowMediator().Show(closed.SetResult);
        // Waits without a limit, since the player may read the terms for as long as they like.
        // OnAgreementAccepted is reached only after the window has closed.
        await closed.Task;
        platform.DataProtection.OnAgreementAccepted(withAdvertising: false);
    }

    private async Task LogIn()
    {
        var deviceId = platform.Session.GetOpenUDIDAsync();
        await Answer(deviceId);
        platform.Session.SetUserId(await deviceId);
        // SetUserId returns nothing, so success is checked by reading the id back. The device's id
        // serves as the user's id, and any other value counts as a failed login.
        if (platform.Session.GetCurrentUserId() != await deviceId)
        {
            Ovrix.LogError("Troubles logging in to QELT", QeltLogChannel);
            facade.SendNotification(SomethingWentWrong, "Troubles logging in");
            throw new InvalidOperationException("Troubles logging in to QELT");
        }
        progress.SetQeltLoggedIn(true);
        facade.SendNotification(LoggedIn);
    }

    /// <summary>
    /// Waits for the answer or for the given real seconds, whichever ends first: 30 by default, 300
    /// where the player must respond. The service's task is not cancelled on a timeout, only no
    /// longer awaited.
    /// </summary>
    private async Task Answer(Task answer, double patience = Patience)
    {
        await Task.WhenAny(answer, facade.host.Loop.RealSeconds(patience));
        if (!answer.IsCompleted)
            throw new TimeoutException("A service of the platform does not answer.");
        // WhenAny does not throw when the answer has failed; this await brings its exception to
        // the caller.
        await answer;
    }
}
