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
        var source = SourceOf(bought);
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
        TellSeller(bought);
    }

    private static string SourceOf(PurchaseExecutor bought) => bought.product switch
    {
        PurchasedProductType.Diamonds or PurchasedProductType.Keys => bought.source,
        PurchasedProductType.Welcome1Offer or PurchasedProductType.Welcome2Offer => "welcome_offer",
        PurchasedProductType.NovelFestivalDiamonds or PurchasedProductType.NovelFestivalDiamondsAndDiscount => "novel_festival",
        PurchasedProductType.NeverendingSale => "nes",
        PurchasedProductType.StarterPack => "starter_pack",
        PurchasedProductType.SaleBookPriceCoupon => "sbp",
        PurchasedProductType.HalloweenCoupon => "halloween",
        PurchasedProductType.SpecialBankOffer => "special_offer",
        PurchasedProductType.ChristmasOffer => "cristmas",
        PurchasedProductType.LongTermOffer => "longterm_offer",
        PurchasedProductType.ConversionPack => "conversion_pack_promo",
        PurchasedProductType.WheelOfFortune => "wheel_of_fortune",
        PurchasedProductType.TargetBundle => "target_bundle",
        PurchasedProductType.ProgressOffer => "progress_offer",
        PurchasedProductType.GoldenPass => "golden_pass",
        PurchasedProductType.Subscription => "premium_subscription",
        PurchasedProductType.LuckyOffer => "lucky_offer",
        _ => "",
    };

    private void TellSeller(PurchaseExecutor bought)
    {
        switch (bought.product)
        {
            case <= PurchasedProductType.Welcome2Offer:
            case PurchasedProductType.PiggyBank or PurchasedProductType.Subscription:
                // These hear of it by themselves, or have nothing to do.
                break;
            case PurchasedProductType.NovelFestivalDiamonds or PurchasedProductType.NovelFestivalDiamondsAndDiscount:
                HandOverFestivalOffer(bought);
                break;
            case PurchasedProductType.NeverendingSale:
                facade.GetNeverendingSaleProxy().ClaimPurchasedPackContent(bought);
                break;
            case PurchasedProductType.StarterPack:
                facade.GetStarterPackProxy().SetStarterPackBought();
                break;
            case PurchasedProductType.HourPass:
                facade.GetBookPassProxy().AddAndActivatePurchasedHourPassFor(bought.payload);
                break;
            case PurchasedProductType.DayPass:
                facade.GetBookPassProxy().AddAndActivatePurchasedDayPassFor(bought.payload);
                break;
            case PurchasedProductType.SaleBookPriceCoupon:
                facade.GetSaleBookPriceProxy().SetSaleBookPriceCouponBought(bought);
                break;
            case PurchasedProductType.HalloweenCoupon:
                facade.GetHalloweenProxy().OnCouponBought(bought);
                break;
            case PurchasedProductType.SpecialBankOffer:
                facade.GetSpecialOffersProxy().SetSpecialOfferBought(bought);
                break;
            case PurchasedProductType.ChristmasOffer or PurchasedProductType.StValentinesOffer:
                facade.GetSeasonalOfferProxy().OnOfferBought(bought);
                break;
            case PurchasedProductType.LongTermOffer:
                facade.GetLongTermOfferProxy().SetOfferBought(bought);
                break;
            case PurchasedProductType.ConversionPack:
                facade.GetConversionPromoProxy().SetConversionPromoFinished(isBought: true);
                break;
            case PurchasedProductType.WheelOfFortune:
                facade.GetWheelOfFortuneProxy().SetPaidSpinAvailable();
                break;
            case PurchasedProductType.TargetBundle:
                facade.GetTargetBundlesProxy().OnOfferBought(bought);
                break;
            case PurchasedProductType.ProgressOffer:
                facade.GetProgressOfferProxy().OnOfferBought(bought);
                break;
            case PurchasedProductType.GoldenPass:
                facade.GetBookPassesStorageProxy().ActivatePurchasedOfferPass(bought.payload, BookPassStorageVO.Type.Gold);
                break;
            case PurchasedProductType.LuckyOffer:
                facade.GetLuckyOfferProxy().OnOfferBought(bought);
                break;
            default:
                Ovrix.LogError($"There's an unknown product type that's not being processed {(int)bought.product}", "PurchaseExecutor");
                break;
        }
    }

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
