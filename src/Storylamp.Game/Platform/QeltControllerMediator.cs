/*
 * Gives the rest of the game one registered place to reach the controller, its store and the
 * platform's services. It keeps no state of its own: each member reads or calls through at the
 * moment of use, so values such as productsAlreadyLoaded may change between two reads. Store calls
 * go to the controller's StoreBridge, the others straight to the platform.
 */
namespace Storylamp.Game.Platform;

/// <summary>The game's way to the publisher's services.</summary>
public sealed class QeltControllerMediator(QeltController controller, PlatformServices platform, IFacade facade)
    : Mediator(Name, facade)
{
    public const string Name = "QeltControllerMediator";

    public bool productsAlreadyLoaded => controller.store.productsAlreadyLoaded;

    /// <summary>
    /// Subscriptions count as supported only while the browser store is not the active one.
    /// </summary>
    public bool supportsSubscriptions => !controller.store.isWebViewBankActive;

    public bool SubscriptionsRestorationInProgress => controller.store.isRestoringPurchases;

    /// <inheritdoc cref="IStoreBank.IsAsking"/>
    public bool isStoreAsking => controller.store.isAsking;

    public bool AnyNotificationsClicked => controller.notifications.anyNotificationsClicked;

    public ICaliforniaPrivacy californiaPrivacy => platform.CaliforniaPrivacy;

    /// <inheritdoc cref="QeltController.Initialize"/>
    public Task Initialize() => controller.Initialize();

    public void LoadStoreProducts() => controller.store.StartLoadingProducts();

    /// <inheritdoc cref="StoreBridge.PurchaseProduct"/>
    public void PurchaseProduct(string sku, string developerPayload) => controller.store.PurchaseProduct(sku, developerPayload);

    public void RestorePurchase() => controller.store.RestorePurchase();

    public void OpenSubscriptionsManager() => controller.store.OpenSubscriptionsManager();

    /// <inheritdoc cref="INotificationCentre.RemovePendingNotifications"/>
    public void RemovePendingNotifications(IEnumerable<string> ids) => platform.Notifications.RemovePendingNotifications(ids);

    /// <summary>Who the player is to the publisher.</summary>
    public string GetCurrentUserId() => platform.Session.GetCurrentUserId();

    /// <summary>
    /// The user id is read before the device id is awaited, and the token after it. Called before
    /// the login, it carries whatever id the session has then.
    /// </summary>
    public async Task<SyncDtoQeltPushInfo> GetPushInfo() => new()
    {
        userId = GetCurrentUserId(),
        deviceId = await platform.Session.GetOpenUDIDAsync(),
        deviceToken = platform.Notifications.DeviceToken,
    };

    public Task<string> CheckIntegrationAsync() => platform.Session.CheckIntegrationAsync();
}
