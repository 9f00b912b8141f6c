namespace Storylamp.Game.LiveOps.Offers;

public sealed class ConversionPromoConfig
{
    public List<ConversionPackVO> packs = [];
}
