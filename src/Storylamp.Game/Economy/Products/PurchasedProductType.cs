/*
 * Marks each purchase with its seller, which also lets the shop comparison pick out the packs of
 * one kind.
 */
namespace Storylamp.Game.Economy;

/// <summary>The feature that sold something.</summary>
public enum PurchasedProductType
{
    Unknown = 0,
    Diamonds = 1,
    Keys = 2,
    Welcome1Offer = 3,
    Welcome2Offer = 4,
    /// <summary>
    /// The catalogue's Pack method fills in amounts for Diamonds and Keys only, so a festival pack
    /// starts with 0 of both.
    /// </summary>
    NovelFestivalDiamonds = 5,
    NovelFestivalDiamondsAndDiscount = 6,
    NeverendingSale = 7,
    StarterPack = 8,
    HourPass = 9,
    DayPass = 10,
    SaleBookPriceCoupon = 11,
    HalloweenCoupon = 12,
    SpecialBankOffer = 13,
    ChristmasOffer = 14,
    StValentinesOffer = 15,
    PiggyBank = 16,
    LongTermOffer = 17,
    ConversionPack = 18,
    WheelOfFortune = 19,
    TargetBundle = 20,
    ProgressOffer = 21,
    GoldenPass = 22,
    Subscription = 23,
    LuckyOffer = 24,
    TopUp = 25,
}
