namespace Storylamp.Game.Economy;

/// <summary>The order of the offers in the shop's carousel.</summary>
public static class UIShopCarouselPriorities
{
    public const int WheelOfFortune = 0;
    public const int QuorvanePromo = 1;
    public const int LongTermOffer = 2;
    public const int TargetBundles = 3;
    public const int ConversionPromo = 3;
    public const int LuckyOffer = 3;
    public const int SpecialOffer = 4;
}
