/*
 * Describes the ladder of target bundles as the operator sets it, together with the checks on it.
 * The proxy finds rungs by their place in the list.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

[OperatorValue("target_bundles", "Target bundles", "For players who pay, from their second start.")]
public sealed class TargetBundlesConfig : ICheckedRecord
{
    /// <summary>The lowest rung first; null is one that cannot be sold.</summary>
    public TargetBundlePackVO?[] packs = [];

    public IEnumerable<string?> FindSlips() => [Slip.OfList(packs)];

    /// <summary>
    /// Null rungs are left out of the price comparison, and neighbours may cost the same.
    /// </summary>
    public IEnumerable<string?> FindDoubts() =>
        [Slip.OfOrder(packs.OfType<TargetBundlePackVO>().Select(pack => StoreProducts.PriceOf(pack.sku ?? "")), mayRepeat: true, nameof(packs))];
}
