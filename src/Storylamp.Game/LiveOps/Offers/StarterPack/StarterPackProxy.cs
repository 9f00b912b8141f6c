/*
 * Offers the starter pack, moving its saved status from None to Started and then to Bought or
 * Finished. TryActivate tests the broadcast and the player, and is reached from the after-showing
 * step or from TryOfferTo when resources run short. While the pack runs, StarterPackMediator shows
 * the icon and calls SetStarterPackTimedOut at the end. A purchase arrives through the seller's
 * callback, and both endings go through Finish.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The pack that is offered once, to those who have just begun and run out of diamonds.</summary>
[OperatorValue("starter_pack_is_enabled", Form = typeof(bool), Default = "false")]
[Offer]
public sealed class StarterPackProxy : StorageFileProxy<StarterPackVO>
{
    public const string Name = "StarterPackProxy";
    public const string BroadcastType = "starter_pack";
    public const string OnStarterPackStarted = "OnStarterPackStarted";
    public const string OnStarterPackBought = "OnStarterPackBought";
    public const string OnStarterPackTimedOut = "OnStarterPackTimedOut";

    /// <summary>Opens the pack's window.</summary>
    public const string ShowStarterPackPromo = "ShowStarterPackPromo";

    public StarterPackProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.StarterPack, new Seller
        {
            WalletSource = "starter_pack", AnalyticsFeature = "starterpack", OnPaid = _ => SetStarterPackBought(),
        });
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.StarterPack, _ => LoadWindows());
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.StarterPack, _ =>
        {
            // For a running pack TryActivate only brings back the icon and opens no window, so it
            // needs no turn. A pack that may begin opens its window and has to wait for one.
            if (IsActive)
                TryActivate();
            else
                facade.GetAfterShowingStepsProxy().ShowInTurn(() => TryActivate());
        });
    }

    public StarterPackConfig? config => proxyData.config;

    public bool IsActive => proxyData.status == Status.Started;

    public bool IsFinished => proxyData.status is Status.Bought or Status.Finished;

    protected override string _savePath => GetPath("strpck");

    /// <summary>Begins the offer when its time has come, or shows its icon again when it runs.</summary>
    /// <returns>Whether it has begun now, and so is in front of the player.</returns>
    public bool TryActivate()
    {
        if (proxyData.status != Status.None)
        {
            // The status is saved but the mediator isn't, so after a restart a running pack needs
            // it registered again.
            if (IsActive && !facade.HasMediator(StarterPackMediator.Name))
                facade.RegisterMediator(new StarterPackMediator(facade));
            return false;
        }
        // Waits without changing the status, so the pack can still begin once the seasonal offer
        // is over or a broadcast arrives.
        if (facade.GetSeasonalOfferProxy().IsActive() || FindOffer() is not { } offer)
            return false;
        var player = facade.GetPlayerPlaythroughProgressProxy();
        // With a limit of 24 hours, a player who first opened the game exactly 24 hours ago is
        // already too late. The pack is then finished without ever having started, and no later
        // call tries again.
        if (Now() - player.GetFirstOpenDate() >= TimeSpan.FromHours(offer.maxHoursAfterRegistration))
        {
            SetStarterPackTimedOut();
            return false;
        }
        // Unlike the age limit this can still change, so nothing is saved. With the default values
        // the player must have spent at least 1 diamond and hold no more than 24.
        if (player.totalDiamondsSpent < offer.minSpentDiamonds || facade.GetPlayerMonetaryDataProxy().totalDiamonds > offer.maxDiamonds)
            return false;
        Activate(offer);
        return true;
    }

    /// <summary>
    /// Shows the pack to who runs short, if it begins now, or still runs and makes up for what is missing: nothing else gives as
    /// much for the money.
    /// </summary>
    public bool TryOfferTo(NotEnoughResourceVO shortage)
    {
        if (TryActivate())
            return true;
        // Any shortage other than keys is measured against the pack's diamonds. A pack of 25
        // doesn't help a player who lacks 30, so false is returned.
        var contents = shortage.type == ResourceType.Keys ? config?.keys : config?.diamonds;
        if (!IsActive || GetTimeLeft() <= TimeSpan.Zero || contents < shortage.amount)
            return false;
        SendNotification(ShowStarterPackPromo);
        return true;
    }

    /// <summary>
    /// May be negative between the end and the mediator's next check, so callers compare with zero
    /// or less.
    /// </summary>
    public TimeSpan GetTimeLeft() =>
        config == null || proxyData.status == Status.None ? TimeSpan.Zero : proxyData.startDate.PlusHours(config.duration) - Now();

    /// <summary>
    /// Goes on counting after the pack has ended, which lets the purchase event report the hour
    /// although the status is Bought by then.
    /// </summary>
    public TimeSpan GetTimeSinceStarted() => proxyData.status == Status.None ? TimeSpan.Zero : Now() - proxyData.startDate;

    public IReadOnlyList<PurchaseItemVO> GetItems() => IsActive && config != null ? OfferGoods.Of(config.diamonds, config.keys) : [];

    /// <summary>
    /// Null without a sku, as there is then no product to buy.
    /// </summary>
    public PurchaseExecutor? GetPurchaseExecutorOrNull() => string.IsNullOrEmpty(config?.sku)
        ? null
        : new PurchaseExecutor
        {
            originalSku = config.sku, product = PurchasedProductType.StarterPack,
            qeltRecommendationsOfferId = OfferId.StarterPack, qeltRecommendationsOfferWindow = OfferWindow.StarterPack,
            qeltRecommendationsOfferType = OfferType.Offer,
        }.Holding(OfferGoods.Of(config.diamonds, config.keys));

    /// <summary>
    /// The status is set before the notification, so listeners already find the pack finished.
    /// </summary>
    public void SetStarterPackBought()
    {
        Finish(Status.Bought);
        SendNotification(OnStarterPackBought);
    }

    public void SetStarterPackTimedOut()
    {
        // Also reached from TryActivate when the player is too old for a pack that never began.
        Finish(Status.Finished);
        SendNotification(OnStarterPackTimedOut);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    protected override StarterPackVO GetDefault() => new();

    protected override void FitTimes(StarterPackVO record, ClockChange change) =>
        record.startDate = change.NotAhead(record.startDate);

    /// <summary>A pack that could not be sold was none; another may come.</summary>
    protected override void Mend(StarterPackVO record)
    {
        if (record.status == Status.Started && record.config == null)
            record.status = Status.None;
    }

    /// <summary>
    /// Needs the remote switch to be on, where a missing value counts as off. Only the first new
    /// broadcast is tried; if its payload can't be parsed there is no offer.
    /// </summary>
    private StarterPackConfig? FindOffer() =>
        facade.GetRemoteConfigControllerMediator().GetBoolFromRemoteConfig("starter_pack_is_enabled") == true
        && facade.GetBroadcastsProxy().GetNewBroadcasts(BroadcastType).FirstOrDefault() is { } broadcast
        && broadcast.TryParsePayload<StarterPackConfig>(out var offer)
            ? offer
            : null;

    private void Activate(StarterPackConfig offer)
    {
        // Config, start and status are set together before anything is registered or sent, because
        // the mediator's check and the window's listeners read them.
        proxyData.config = offer;
        proxyData.startDate = Now();
        proxyData.status = Status.Started;
        Save();
        if (!facade.HasMediator(StarterPackMediator.Name))
            facade.RegisterMediator(new StarterPackMediator(facade));
        SendNotification(OnStarterPackStarted);
        SendNotification(ShowStarterPackPromo);
    }

    private void Finish(Status status)
    {
        proxyData.status = status;
        Save();
        // Removing the mediator also hides the icon, through its OnRemove.
        facade.RemoveMediatorIfExists(StarterPackMediator.Name);
    }

    private async Task LoadWindows()
    {
        // Windows are loaded for a pack that hasn't begun as well, since it may begin later in the
        // same run and must then be ready to show.
        if (IsFinished)
            return;
        await facade.LoadWindow("UIStarterPackPromoWindow", UIStarterPackPromoWindowMediator.Name);
        await facade.LoadWindow("UIStarterPackButton", UIStarterPackButtonMediator.Name);
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>
    /// TryActivate begins a pack only from None, so Finished and Bought both rule out another one.
    /// </summary>
    public enum Status
    {
        None = 0,
        Started = 1,

        /// <summary>Its time is over, or never came.</summary>
        Finished = 2,
        Bought = 3,
    }
}
