using System.Globalization;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// A ladder of packs for players who pay: each is offered the rung of what they usually pay, and a lower one after a rung that
/// they left. At most one begins in a run.
/// </summary>
[Offer]
public sealed class TargetBundlesProxy : StorageFileProxy<TargetBundlesVO>
{
    public const string Name = "TargetBundlesProxy";
    public const string OfferActivated = "TargetBundlesProxy.OfferActivated";

    /// <summary>Sent with the rung.</summary>
    public const string OfferPurchased = "TargetBundlesProxy.OfferPurchased";
    public const string ShowPromoWindow = "TargetBundlesProxy.ShowPromoWindow";

    private const int None = -1;

    private TargetBundlePackVO[]? _packs;
    private bool _activationAttemptedThisSession;
    private bool _hasSeenPromoWindow;

    public TargetBundlesProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.TargetBundle, new Seller
        {
            WalletSource = "target_bundle", AnalyticsFeature = "target_offer", OnPaid = OnOfferBought,
        });
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.TargetBundles, async _ =>
        {
            TryToActivate();
            if (!IsActive)
                return;
            await LoadWindows();
            if (!_hasSeenPromoWindow)
                facade.GetAfterShowingStepsProxy().ShowInTurn(() =>
                {
                    if (!IsActive)
                        return;
                    _hasSeenPromoWindow = true;
                    SendNotification(ShowPromoWindow);
                });
        });
    }

    public bool IsActive => ActivePack != null && GetActiveOfferTimeLeft() >= TimeSpan.Zero;

    /// <summary>The rung on offer. One that the operator has taken away meanwhile is none.</summary>
    public TargetBundlePackVO? ActivePack => Packs.ElementAtOrDefault(proxyData.activeOffer);

    protected override string _savePath => GetPath("tb");

    private TargetBundlePackVO[] Packs => _packs ??= ReadPacks();

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    private PlayerMonetaryDataProxy Wallet => facade.GetPlayerMonetaryDataProxy();

    public override void OnRegister() => facade.RegisterMediator(new TargetBundlesMediator(this, facade));

    public override void OnRemove() => facade.RemoveMediatorIfExists(TargetBundlesMediator.Name);

    public void TryToActivate()
    {
        if (_activationAttemptedThisSession || facade.GetPlayerPlaythroughProgressProxy().isFirstSession)
            return;
        _activationAttemptedThisSession = true;
        var group = Wallet.purchases.CalculateCurrentPaymentGroup();
        if (Packs.Length == 0 || group == 0 || proxyData.cooldownEnd > Now)
            return;
        if (proxyData.pendingOffer == None && IsActive)
        {
            SendNotification(OfferActivated);
            return;
        }
        proxyData.activeOffer = ChooseRung(group);
        proxyData.pendingOffer = None;
        proxyData.offerEnd = proxyData.activeOffer > 0
            ? Now.PlusHours(ActivePack!.durationHours)
            : Wallet.purchases.GetDateOfZeroPaymentGroup();
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        SendNotification(OfferActivated);
    }

    public TimeSpan GetActiveOfferTimeLeft() => proxyData.offerEnd - Now;

    /// <summary>The rung for a payment group; -1 where there is none.</summary>
    public int GetPackForPaymentGroup(int group)
    {
        if (group == 0 || Packs.Length == 0)
            return None;
        var rung = Array.FindIndex(Packs, pack => pack.maxPaygroup >= group);
        return rung < 0 ? Packs.Length - 1 : rung;
    }

    public PurchaseExecutor? GetActiveOfferPurchaseExecutor(bool fromInfoWindow) => ActivePack is not { } pack ? null : new PurchaseExecutor
    {
        originalSku = pack.sku ?? "", product = PurchasedProductType.TargetBundle, qeltRecommendationsOfferId = OfferId.TargetBundle,
        qeltRecommendationsOfferType = OfferType.Offer,
        qeltRecommendationsOfferWindow = fromInfoWindow ? OfferWindow.TargetBundlesInfo : OfferWindow.Shop,
        source = fromInfoWindow ? "Target_bundles_info" : "Target_bundles_shop",
        payload = proxyData.activeOffer.ToString(CultureInfo.InvariantCulture),
    }.Holding(pack.GetItems());

    /// <summary>Lets the ladder rest as long as the bought rung says, even if another one is on offer by now.</summary>
    public void OnOfferBought(PurchaseExecutor purchase)
    {
        var bought = int.TryParse(purchase.payload, CultureInfo.InvariantCulture, out var rung) ? rung : proxyData.activeOffer;
        if (Packs.ElementAtOrDefault(bought) is { cooldownHours: not 0 } pack)
            proxyData.cooldownEnd = Now.PlusHours(pack.cooldownHours);
        proxyData.activeOffer = None;
        SetPending();
        SendNotification(OfferPurchased, bought);
    }

    /// <summary>Gives the rung on offer its full time again after another purchase, unless the player now belongs to another one.</summary>
    public void OnAnyPurchaseCompleted(PurchaseExecutor bought)
    {
        if (Packs.Length == 0 || bought.product == PurchasedProductType.TargetBundle)
            return;
        if (HasGroupChanged())
        {
            SetPending();
        }
        else if (ActivePack is { } pack)
        {
            proxyData.offerEnd = Now.PlusHours(pack.durationHours);
            Save();
        }
    }

    public void OnTopupCompleted()
    {
        if (Packs.Length > 0 && HasGroupChanged())
            SetPending();
    }

    protected override TargetBundlesVO GetDefault() => new();

    protected override void FitTimes(TargetBundlesVO record, ClockChange change) =>
        record.cooldownEnd = change.NotAhead(record.cooldownEnd, change.Now.PlusHours(Packs.Select(pack => pack.cooldownHours).DefaultIfEmpty().Max()));

    /// <summary>A player who leaves a rung is offered a lower one; a rung that waits comes first.</summary>
    private int ChooseRung(int group)
    {
        if (proxyData.pendingOffer != None && proxyData.pendingOffer < Packs.Length)
            return proxyData.pendingOffer;
        return ActivePack == null ? GetPackForPaymentGroup(group) : Math.Max(proxyData.activeOffer - 1, 0);
    }

    private bool HasGroupChanged() =>
        Wallet.purchases.CalculateCurrentPaymentGroup() != Wallet.proxyData.paymentGroupBeforeTransaction;

    private void SetPending()
    {
        proxyData.pendingOffer = GetPackForPaymentGroup(Wallet.purchases.CalculateCurrentPaymentGroup());
        Save();
    }

    /// <summary>The rungs are known by their numbers, so that one that cannot be sold spoils them all.</summary>
    private TargetBundlePackVO[] ReadPacks()
    {
        var packs = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig("target_bundles", new TargetBundlesConfig()).packs;
        return packs.Contains(null) ? [] : [.. packs.OfType<TargetBundlePackVO>()];
    }

    private async Task LoadWindows()
    {
        await facade.LoadWindow("UITargetBundleWindow", UITargetBundleWindowMediator.Name);
        await facade.LoadWindow("UITargetBundleBankPanel", UITargetBundleShopPanelMediator.Name);
    }
}
