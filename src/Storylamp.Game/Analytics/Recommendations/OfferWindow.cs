/*
 * Numbers the windows explicitly, so the members can be reordered without changing their values. A
 * field of this type that is not set reads as Undefined, because that is 0.
 */
namespace Storylamp.Game.Analytics;

/// <summary>The window in which something was offered.</summary>
public enum OfferWindow
{
    Undefined = 0,
    BigPackOffer = 1,
    BookPreview = 2,
    ChristmasOffer = 3,
    HourPassInfo = 4,
    InstantOffer = 5,
    NesMain = 6,
    NovelFestivalNotPurchasedDiscount = 7,
    NovelFestivalPurchasedDiscount = 8,
    PiggyBank = 9,
    SaleBookPricePromo = 10,
    Shop = 11,
    StValentinesOffer = 12,
    StarterPack = 13,
    ConversionPromo = 14,
    LongTermOferInfo = 15,
    WheelOfFortune = 16,
    TargetBundlesInfo = 17,
    ProgressOffer = 18,
    SubscriptionOfferPopup = 19,
    Settings = 20,
    LuckyOffer = 21,
}
