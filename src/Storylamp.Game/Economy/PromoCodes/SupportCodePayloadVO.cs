namespace Storylamp.Game.Economy;

/// <summary>What a support code brings.</summary>
public sealed class SupportCodePayloadVO
{
    public int? diamonds;
    public int? keys;
}
