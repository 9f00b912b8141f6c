using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Economy;

/// <summary>Hands over what was bought: currency, tickets and passes, and whatever else the selling feature owes.</summary>
internal sealed class PurchaseGoods(IFacade facade)
{
    public const string DiamondsPurchased = "DiamondsPurchased";
    public const string KeysPurchased = "KeysPurchased";
    public const string NovelOfferPurchased = "NovelOfferPurchased";

    private const AddCurrencyObjectId Reason = AddCurrencyObjectId.Purchase;

    public void HandOver(PurchaseExecutor bought)
    {
        var (source, tellSeller) = FindSeller(bought);
        facade.GetPlayerMonetaryDataProxy().AddDiamonds(bought.diamonds, source, Reason, wasPurchased: true);
        facade.GetPlayerMonetaryDataProxy().AddKeys(bought.keys, source, Reason);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.ChoiceTicket, bought.choiceTickets, source, Reason);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.OutfitTicket, bought.outfitTickets, source, Reason);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.HairstyleTicket, bought.haircutTickets, source, Reason);
        if (bought.hourPasses > 0)
            facade.GetBookPassesStorageProxy().AddInStockPasses(BookPassStorageVO.Type.Hour, bought.hourPasses, Reason);
        if (bought.piggyBankDiamonds > 0)
            facade.GetPiggyBankProxy().PurchasePiggyBank(bought.piggyBankDiamonds);
        facade.GetPlayerPlaythroughProgressProxy().SetBoughtSomething();
        tellSeller?.Invoke();
    }

    /// <summary>What the wallet's reports call the seller, and how it is told of the purchase, if it has to be.</summary>
    private (string Source, Action? Tell) FindSeller(PurchaseExecutor bought) => bought.product switch
    {
        PurchasedProductType.Diamonds or PurchasedProductType.Keys => (bought.source, null),
        PurchasedProductType.Welcome1Offer or PurchasedProductType.Welcome2Offer => ("welcome_offer", null),
        PurchasedProductType.NovelFestivalDiamonds or PurchasedProductType.NovelFestivalDiamondsAndDiscount =>
            ("novel_festival", () => HandOverFestivalOffer(bought)),
        PurchasedProductType.NeverendingSale => ("nes", () => facade.GetNeverendingSaleProxy().ClaimPurchasedPackContent(bought)),
        PurchasedProductType.StarterPack => ("starter_pack", () => facade.GetStarterPackProxy().SetStarterPackBought()),
        PurchasedProductType.HourPass => ("", () => facade.GetBookPassProxy().AddAndActivatePurchasedHourPassFor(bought.payload)),
        PurchasedProductType.DayPass => ("", () => facade.GetBookPassProxy().AddAndActivatePurchasedDayPassFor(bought.payload)),
        PurchasedProductType.SaleBookPriceCoupon =>
            ("sbp", () => facade.GetSaleBookPriceProxy().SetSaleBookPriceCouponBought(bought)),
        PurchasedProductType.HalloweenCoupon => ("halloween", () => facade.GetHalloweenProxy().OnCouponBought(bought)),
        PurchasedProductType.SpecialBankOffer =>
            ("special_offer", () => facade.GetSpecialOffersProxy().SetSpecialOfferBought(bought)),
        PurchasedProductType.ChristmasOffer => ("cristmas", () => facade.GetSeasonalOfferProxy().OnOfferBought(bought)),
        PurchasedProductType.StValentinesOffer => ("", () => facade.GetSeasonalOfferProxy().OnOfferBought(bought)),
        PurchasedProductType.LongTermOffer => ("longterm_offer", () => facade.GetLongTermOfferProxy().SetOfferBought(bought)),
        PurchasedProductType.ConversionPack =>
            ("conversion_pack_promo", () => facade.GetConversionPromoProxy().SetConversionPromoFinished(isBought: true)),
        PurchasedProductType.WheelOfFortune => ("wheel_of_fortune", () => facade.GetWheelOfFortuneProxy().SetPaidSpinAvailable()),
        PurchasedProductType.TargetBundle => ("target_bundle", () => facade.GetTargetBundlesProxy().OnOfferBought(bought)),
        PurchasedProductType.ProgressOffer => ("progress_offer", () => facade.GetProgressOfferProxy().OnOfferBought(bought)),
        PurchasedProductType.GoldenPass =>
            ("golden_pass", () => facade.GetBookPassesStorageProxy()
                .ActivatePurchasedOfferPass(bought.payload, BookPassStorageVO.Type.Gold)),
        PurchasedProductType.LuckyOffer => ("lucky_offer", () => facade.GetLuckyOfferProxy().OnOfferBought(bought)),
        PurchasedProductType.Subscription => ("premium_subscription", null),
        PurchasedProductType.PiggyBank or PurchasedProductType.Unknown => ("", null),
        _ => ("", () => Ovrix.LogError(
            $"There's an unknown product type that's not being processed {(int)bought.product}", "PurchaseExecutor")),
    };

    private void HandOverFestivalOffer(PurchaseExecutor bought)
    {
        var purchase = bought.payload.FromJson<FestivalPurchase>();
        if (bought.product == PurchasedProductType.NovelFestivalDiamondsAndDiscount)
            facade.GetNovelFestivalProxy().BuyFestivalDiscount(purchase);
        else
            facade.GetNovelFestivalProxy().BuySpecialOffer(purchase);
        facade.SendNotification(NovelOfferPurchased);
    }
}
