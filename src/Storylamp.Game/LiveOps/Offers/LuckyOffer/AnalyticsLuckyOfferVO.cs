namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The lucky offer as this player has it.</summary>
public sealed class AnalyticsLuckyOfferVO
{
    public float cost;
    public int diamonds;
    public int paygroup;
}
