namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSaleBlockGenerationParametersVO
{
    public string? paidPackSku;
    public float maxBlockValueIncrease;
    public int freePacksAmount;
    public int minDiamonds;
}
