using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>The benefits of the monthly subscription, and when it is offered.</summary>
public sealed class PremiumSubscriptionProxy : StorageFileProxy<PremiumSubscriptionVO>
{
    public const string Name = "PremiumSubscriptionProxy";

    private const string Sku = StoreProducts.SubscriptionMonthly;

    /// <summary>For so many days after its first showing, the offer comes more often.</summary>
    private const int FirstDays = 14;

    private readonly Dictionary<ModifierType, float> _modifiers = new()
    {
        [ModifierType.PremiumDiscount] = 0.2f,
        [ModifierType.RestorationTime] = 0.5f,
        [ModifierType.RewardMultiplier] = 2,
        [ModifierType.DailyDiamonds] = 15,
    };

    private NotificationObserver? _services;
    private NotificationObserver? _reminders;

    public PremiumSubscriptionProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.Subscription, new Seller
        {
            WalletSource = "premium_subscription", AnalyticsFeature = "subscription", Title = _ => "#subscription_title".ToLocalized(facade),
            ResultWindow = "Subscription/UIPurchaseCompletedSubscriptionWindow",
        });
    }

    public enum ModifierType
    {
        PremiumDiscount = 0,
        RestorationTime = 1,
        RewardMultiplier = 2,
        DailyDiamonds = 3,
    }

    protected override string _savePath => GetPath("premsub");

    private SubscriptionsMediator Subscriptions => facade.GetSubscriptionsMediator();

    private PlayerMonetaryDataProxy Wallet => facade.GetPlayerMonetaryDataProxy();

    private bool IsSold => !Subscriptions.subscriptionsInitializationFailure && facade.GetQeltControllerMediator().supportsSubscriptions;

    public override void OnRegister()
    {
        _services = new NotificationObserver(facade, InitializeServicesCommand.OnServicesInitialized);
        _services.onNotificationReceived += _ => RefreshSubscriptionsConfig();
        _reminders = new NotificationObserver(facade, LobbyWindowMediator.OnLobbyLoadedEvent, SubscriptionsMediator.OnSubscriptionActivated);
        _reminders.onNotificationReceived += heard => RemindInLobby(isNew: heard.name == SubscriptionsMediator.OnSubscriptionActivated);
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Subscription, _ => new SubscriptionInLobby(facade).Run());
    }

    public override void OnRemove()
    {
        _services?.Dispose();
        _reminders?.Dispose();
    }

    public bool HasActiveSubscription() => Subscriptions.IsActive(Sku);

    /// <summary>The part of a premium price that subscribers do not pay.</summary>
    public float GetPremiumDiscount() => _modifiers[ModifierType.PremiumDiscount];

    /// <summary>The part of the usual time in which a key comes back.</summary>
    public float GetRestorationTimeModifier() => _modifiers[ModifierType.RestorationTime];

    public float GetRewardMultiplier() => _modifiers[ModifierType.RewardMultiplier];

    public int GetDailyDiamondsAmount() => (int)MathF.Round(_modifiers[ModifierType.DailyDiamonds]);

    /// <summary>What a reward comes to: more for a subscriber.</summary>
    public int CalculateReward(int reward) =>
        HasActiveSubscription() ? (int)Math.Min(reward * GetRewardMultiplier(), int.MaxValue) : reward;

    public TimeSpan CalculateRestorationTime(TimeSpan originalTime) => originalTime * GetRestorationTimeModifier();

    /// <summary>Whether to point out the subscription's page, until the subscriber has seen it.</summary>
    public bool ShouldShowReminders() => HasActiveSubscription() && IsSold
        && !facade.GetPlayerPlaythroughProgressProxy().IsPromoWindowViewed(UISubscriptionSettingsWindowMediator.Name);

    /// <summary>Shows at the settings' tab that the subscription's page waits there.</summary>
    public void RemindInLobby(bool isNew = false) =>
        facade.FindNavigationBarMediator()?.SetBadge(NavigationTab.Settings, isNew || ShouldShowReminders() ? 1 : 0);

    /// <summary>Whether the subscription is offered at all.</summary>
    public bool ShouldShowWidgets() =>
        !HasActiveSubscription() && IsSold && facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed > 0;

    /// <summary>Whether the offer may come by itself again.</summary>
    public bool ShouldShowOffer()
    {
        var isNew = proxyData.offerLastViewed - proxyData.offerFirstViewed <= TimeSpan.FromDays(FirstDays);
        return Now() - proxyData.offerLastViewed >= TimeSpan.FromDays(isNew ? 3 : 7);
    }

    public void SetOfferViewed()
    {
        proxyData.offerLastViewed = Now();
        if (proxyData.offerFirstViewed == default)
            proxyData.offerFirstViewed = proxyData.offerLastViewed;
        SaveAndSynchronize();
    }

    /// <summary>The days that are paid, with the one that runs. A clock that is a little behind the store's adds none.</summary>
    public int GetDaysLeft() => HasActiveSubscription()
        ? Math.Max((int)Math.Ceiling((Subscriptions.GetExpirationDate(Sku) - Now() - TimeSpan.FromMinutes(1)).TotalDays), 0)
        : 0;

    public string GetDaysLeftLocalized() => $"{"#subscription_daysleft".ToLocalized(facade)} {GetDaysLeft()}";

    public PurchaseExecutor CreatePurchaseExecutor(OfferWindow source) => new()
    {
        product = PurchasedProductType.Subscription,
        originalSku = Sku,
        qeltRecommendationsOfferId = OfferId.SubscriptionMonthly,
        qeltRecommendationsOfferType = OfferType.Product,
        qeltRecommendationsOfferWindow = source,
    };

    public void BuySubscription(OfferWindow source)
    {
        if (HasActiveSubscription())
            Ovrix.LogError("Premium subscription is already active. Sku: " + Sku, Name);
        else
            SendNotification(InitializePaymentCommand.Name, CreatePurchaseExecutor(source));
    }

    /// <summary>Gives a subscriber the diamonds of this day, once.</summary>
    public void GiveDailySubscriptionReward()
    {
        var today = Now().Date;
        if (!HasActiveSubscription() || proxyData.rewardCollectedDate >= today)
            return;
        var amount = GetDailyDiamondsAmount();
        facade.ChangeTogether(() =>
        {
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, amount)
                .ClaimOnce(facade, Name, AddCurrencyObjectId.PremiumSubscription, CurrencyTrackingProxy.NameGift(today, Name));
            proxyData.rewardCollectedDate = today;
            SaveAndSynchronize();
        });
        Wallet.unseenDiamonds += amount;
        facade.GetAfterShowingStepsProxy().ShowInTurn(ShowDiamonds, isOwed: true);
    }

    /// <summary>Takes the benefits that an operator has set.</summary>
    public void RefreshSubscriptionsConfig()
    {
        var config = facade.GetRemoteConfigControllerMediator()
            .GetObjectFromRemoteConfig<PremiumSubscriptionConfig?>(PremiumSubscriptionConfig.Key, null);
        foreach (var modifier in config?.modifiers ?? [])
        {
            if (modifier.value > 0)
                _modifiers[modifier.type] = modifier.value;
        }
    }

    protected override PremiumSubscriptionVO GetDefault() => new();

    protected override void FitTimes(PremiumSubscriptionVO record, ClockChange change)
    {
        record.rewardCollectedDate = change.LastTaken(record.rewardCollectedDate);
        record.offerFirstViewed = change.NotAhead(record.offerFirstViewed);
        record.offerLastViewed = change.NotAhead(record.offerLastViewed);
    }

    /// <summary>Shows what came since the last time: after some days in an open lobby, all of it in one window.</summary>
    private void ShowDiamonds()
    {
        var amount = Wallet.unseenDiamonds;
        Wallet.unseenDiamonds = 0;
        if (amount > 0)
            facade.FindUIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator()?.ShowDiamonds(amount);
    }

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
