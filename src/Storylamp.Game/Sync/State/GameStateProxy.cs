using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Sync;

/// <summary>Knows which records make up the player's state on the server. It does not build or apply that state yet.</summary>
[Inactive]
public sealed class GameStateProxy : Proxy
{
    public const string Name = "GameStateManagerProxy";

    /// <summary>In the order in which the server's state lists them.</summary>
    private static readonly string[] RecordNames =
    [
        PlayerMonetaryDataProxy.Name, PlayerPlaythroughProgressProxy.Name, DailyRewardProxy.Name, KeysRestorationProxy.Name,
        AdsShowSaveDataProxy.Name, PromoCodesProxy.Name, PiggyBankProxy.Name, StarterPackProxy.Name, EventTicketProxy.Name,
        CouponStorageProxy.Name, NeverendingSaleProxy.Name, BookPassProxy.Name, BookPassesStorageProxy.Name,
        SaleBookPriceProxy.Name, HalloweenProxy.Name, SpecialOffersProxy.Name, CalendarProxy.Name, SeasonalOfferProxy.Name,
        SoftStartProxy.Name, CurrencyTrackingProxy.Name, PurchaseMultiplierProxy.Name, LongTermOfferProxy.Name,
        ProgressOfferProxy.Name, QuickTimeAdsEventProxy.Name, EasterOfferProxy.Name, ConversionPromoProxy.Name,
        WheelOfFortuneProxy.Name, TargetBundlesProxy.Name, PartialDistributionProxy.Name, PremiumSubscriptionProxy.Name,
        LuckyOfferProxy.Name, WelcomeBackGiftProxy.Name, BindRewardProxy.Name, SubscriptionsFallbackInfoStorageProxy.Name,
        WeeklyCalendarProxy.Name, QuorvanePromoProxy.Name,
    ];

    public GameStateProxy(IFacade facade)
        : base(Name, facade)
    {
        RuntimeFileProxiesToSync = [.. RecordNames.Select(name => (IStorageFileProxy)facade.GetProxy(name)!)];
    }

    public IReadOnlyList<IStorageFileProxy> RuntimeFileProxiesToSync { get; }

    /// <summary>What the game keeps about the player, a line for each value, with markup for dark letters on a light ground.</summary>
    public string GetGDPRData() => string.Concat(new PersonalData(facade, RuntimeFileProxiesToSync).Build()
        .Select(pair => $"{pair.Key}: <b><color=#34204A>{pair.Value}</color></b>\n"));
}
