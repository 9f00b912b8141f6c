using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

public sealed class PlayerHaircutAsset : IPlayerAsset
{
    public string id = "";

    /// <summary>0 for a free haircut.</summary>
    public int priceTier;

    public Sprite? fullbodySprite;
    public Placement fullbodyPosition;

    /// <summary>What of the hair falls behind the body; null for short hair.</summary>
    public Sprite? backSprite;
    public Placement backPosition;

    /// <summary>Small pictures for the closet's options, each drawn at the place of its large one.</summary>
    public Sprite? closetIconSprite;
    public Sprite? closetIconBackSprite;

    public string playerAssetId => id;

    public int playerAssetPriceTier => priceTier;

    public bool isPremium => priceTier > 0;
}
