using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

public sealed class WofWheel
{
    /// <summary>The prizes for which a wheel has room.</summary>
    public const int Slots = 8;

    /// <summary>The wheel is for players who have read no more chapters than this.</summary>
    public int levelsUpTo;

    public string? spinProductId;
    public WofSector[] sectors = [];

    public bool IsUsable() => sectors is { Length: Slots } && Array.TrueForAll(sectors, sector =>
        sector.prize is { type: PurchaseItemVO.Type.Diamonds or PurchaseItemVO.Type.Keys } && sector.prize.CanBeGiven()
        && sector.successfulSpinChances is { Length: > 0 } chances
        && Array.TrueForAll(chances, chance => chance >= 0 && float.IsFinite(chance)));

    /// <summary>How many times as much the first spin brings, on average, as the shop gives for its price.</summary>
    public float GetWorth()
    {
        var price = StoreProducts.PriceOf(spinProductId ?? "") ?? 0;
        return sectors.Sum(sector => sector.successfulSpinChances[0] * PurchaseExecutorsProxy.CompareWithShop(price, [sector.prize]))
            / sectors.Sum(sector => sector.successfulSpinChances[0]);
    }

    /// <summary>Where the wheel stops.</summary>
    /// <param name="spin">How many spins were made before; the odds may change with each.</param>
    /// <param name="chance">From 0 to 1.</param>
    public int FindSector(int spin, double chance)
    {
        var weights = sectors.Select(sector =>
            (double)sector.successfulSpinChances[Math.Clamp(spin, 0, sector.successfulSpinChances.Length - 1)]).ToList();
        var rest = chance * weights.Sum();
        return Math.Max(weights.FindIndex(weight => (rest -= weight) <= 0), 0);
    }
}
