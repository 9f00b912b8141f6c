namespace Storylamp.Game.Economy;

/// <summary>The id under which a code is redeemed, however often that is tried.</summary>
public sealed class PromoCodeGuidVO
{
    public string guid = "";
}
