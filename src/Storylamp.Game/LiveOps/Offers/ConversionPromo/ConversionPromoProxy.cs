/*
 * Runs a chain of timed packs whose progress is kept in a saved ConversionPromoVO. After the lobby
 * is shown, the joined step loads the windows and calls TryActivate, which ends a running
 * promotion if the player has paid, starts one if the conditions hold, and moves on to the next
 * pack once the time is up. The windows are told by notifications to show the icon and the pack,
 * and they read the current pack, the time left and the purchase from here.
 * SetConversionPromoFinished ends the chain, whether one of its packs was bought or something
 * else.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Small packs for players who pay nothing, one after another; each showing of the lobby goes on to the next when the last one
/// has ended. Any purchase ends them, and they begin again for who has paid nothing for long.
/// </summary>
[Offer]
public sealed class ConversionPromoProxy : StorageFileProxy<ConversionPromoVO>
{
    public const string Name = "ConversionPromoProxy";
    public const string OnConversionPromoStarted = "OnConversionPromoStarted";
    public const string OnConversionPromoFinished = "OnConversionPromoFinished";
    public const string ConversionPackBought = "ConversionPromoProxy.ConversionPackBought";

    /// <summary>Sent each second from a pack's end until the next one begins.</summary>
    public const string OnConversionPackTimedOut = "OnConversionPackTimedOut";

    /// <summary>Opens the window of the current pack.</summary>
    public const string ShowConversionPromoPack = "ShowConversionPromoPack";
    public const string ShowConversionPromoIcon = "ShowConversionPromoIcon";

    public ConversionPromoProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.ConversionPack, new Seller
        {
            WalletSource = "conversion_pack_promo", AnalyticsFeature = "conversion_promo_packs",
            OnPaid = _ => SetConversionPromoFinished(isBought: true),
        });
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.ConversionPromo, async _ =>
        {
            // The windows are loaded before activation, because TryActivate sends the
            // notifications that their mediators answer.
            if (IsAvailable())
                await LoadWindows();
            TryActivate();
        });
    }

    public bool IsActive => proxyData.state == Status.Started;

    protected override string _savePath => GetPath("cnvrsnprm");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    private bool HasPaid => facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup() > 0;

    /// <summary>
    /// Looks at the packs in the remote config, not at those saved with a running promotion, which
    /// GetCurrentPack reads.
    /// </summary>
    public bool IsAvailable() => AreStartConditionsMet() && ReadConfig().packs.Count > 0;

    public void TryActivate()
    {
        if (IsActive && HasPaid)
            SetConversionPromoFinished(isBought: false);
        // A running promotion skips TryStart, and so keeps the packs and the end time it was saved
        // with.
        if (!AreStartConditionsMet() || (!IsActive && !TryStart()))
            return;
        if (!facade.HasMediator(ConversionPromoMediator.Name))
            facade.RegisterMediator(new ConversionPromoMediator(this, facade));
        // Right after TryStart the index is -1, so GetCurrentPack gives null, the time left is
        // zero and the first pack begins here. A pack that still has time is left alone.
        if (GetTimeLeft() <= TimeSpan.Zero)
            StartNextPack();
        SendNotification(ShowConversionPromoIcon);
    }

    public ConversionPackVO? GetCurrentPack() => IsActive ? proxyData.config?.packs.ElementAtOrDefault(proxyData.currentPack) : null;

    /// <summary>
    /// Falls below zero after a pack's end, so callers must not test for zero alone.
    /// </summary>
    public TimeSpan GetTimeLeft() => GetCurrentPack() == null ? TimeSpan.Zero : proxyData.currentPackEndTime - Now;

    public PurchaseExecutor? GetPurchaseExecutorOrNull(OfferWindow window) => GetCurrentPack() is not { } pack ? null : new PurchaseExecutor
    {
        originalSku = pack.sku ?? "", product = PurchasedProductType.ConversionPack, qeltRecommendationsOfferId = OfferId.ConversionPack,
        qeltRecommendationsOfferWindow = window, qeltRecommendationsOfferType = OfferType.Offer,
    }.Holding(pack.contents);

    /// <summary>
    /// The state changes after the first notification, so its listeners still find the promotion
    /// active. The pack's index is left as it was, because the event for a bought pack reports its
    /// tier from it.
    /// </summary>
    public void SetConversionPromoFinished(bool isBought)
    {
        SendNotification(OnConversionPromoFinished);
        proxyData.state = Status.Finished;
        facade.RemoveMediatorIfExists(ConversionPromoMediator.Name);
        Save();
        if (isBought)
            SendNotification(ConversionPackBought);
    }

    protected override ConversionPromoVO GetDefault() => new();

    protected override void FitTimes(ConversionPromoVO record, ClockChange change) =>
        record.currentPackEndTime = change.NotAhead(record.currentPackEndTime, change.Now.PlusHours(record.config?.packs.ElementAtOrDefault(record.currentPack)?.durationHrs ?? 0));

    /// <summary>A promotion that has nothing to sell is none.</summary>
    protected override void Mend(ConversionPromoVO record)
    {
        // Going back to None rather than Finished means that the next start does not count as a
        // reconversion.
        if (record.state == Status.Started && record.config is not { packs.Count: > 0 })
            record.state = Status.None;
    }

    private bool AreStartConditionsMet() => facade.GetStarterPackProxy().IsFinished
        && facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed > 0 && !HasPaid;

    private ConversionPromoConfig ReadConfig() => facade.GetRemoteConfigControllerMediator()
        .GetObjectFromRemoteConfig("conversion_packs_promo_config", new ConversionPromoConfig());

    private bool TryStart()
    {
        var config = ReadConfig();
        if (config.packs.Count == 0)
            return false;
        proxyData.config = config;
        // Must be read before the state is overwritten below: a promotion that finished earlier
        // makes this one a reconversion.
        proxyData.reconversion = proxyData.state == Status.Finished;
        proxyData.state = Status.Started;
        proxyData.currentPack = -1;
        SendNotification(OnConversionPromoStarted);
        return true;
    }

    private void StartNextPack()
    {
        var packs = proxyData.config!.packs;
        // The last pack repeats: with three packs the index goes from -1 to 0, 1 and 2, then stays
        // at 2 with a new end time at each start.
        proxyData.currentPack = Math.Min(proxyData.currentPack + 1, packs.Count - 1);
        proxyData.currentPackEndTime = Now.PlusHours(packs[proxyData.currentPack].durationHrs);
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        facade.GetAfterShowingStepsProxy().ShowInTurn(() => SendNotification(ShowConversionPromoPack));
    }

    private async Task LoadWindows()
    {
        await facade.LoadWindow("UIConversionPromoWindow", UIConversionPromoWindowMediator.Name);
        await facade.LoadWindow("UIConversionPromoButton", UIConversionPromoButtonMediator.Name);
    }

    public enum Status
    {
        None = 0,
        Started = 1,
        Finished = 2,
    }
}
