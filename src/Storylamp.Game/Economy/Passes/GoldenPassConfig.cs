namespace Storylamp.Game.Economy;

public sealed class GoldenPassConfig
{
    public string? goldenPassSkuShortBook;
    public string? goldenPassSkuLongBook;
}
