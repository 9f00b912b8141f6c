namespace Storylamp.Game.LiveOps.Offers;

/// <summary>One icon of the promotions panel, or the window whose icons the panel shows.</summary>
public sealed class ActivePromotionDataVO
{
    public string? promotionId;
}
