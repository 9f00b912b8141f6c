using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[OperatorValue("conversion_packs_promo_config")]
public sealed class ConversionPromoConfig
{
    public List<ConversionPackVO> packs = [];
}
