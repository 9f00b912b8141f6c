/*
 * Holds the conversion packs read from the remote config, and checks them by checking the list as
 * a whole.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[OperatorValue("conversion_packs_promo_config")]
public sealed class ConversionPromoConfig : ICheckedRecord
{
    public List<ConversionPackVO> packs = [];

    public IEnumerable<string?> FindSlips() => [Slip.OfList(packs)];
}
