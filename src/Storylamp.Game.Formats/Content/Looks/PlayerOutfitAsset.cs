using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

public sealed class PlayerOutfitAsset : IPlayerAsset
{
    public string id = "";

    /// <summary>0 for a free outfit.</summary>
    public int priceTier;

    public Sprite? fullbodySprite;
    public Placement fullbodyPosition;

    public ArmPictures sleeve = new();

    /// <summary>The sleeves below the elbows once more, which lie over the hair, as the hands do.</summary>
    public ArmPictures cuff = new();

    /// <summary>What lies over the hair: a scarf, a hood. Most outfits have none.</summary>
    public Sprite? specialOverlaySprite;
    public Placement specialOverlayPosition;

    /// <summary>A small picture for the closet's options, drawn at the place of the large one.</summary>
    public Sprite? closetIconSprite;
    public Sprite? closetIconOverlaySprite;

    public string playerAssetId => id;

    public int playerAssetPriceTier => priceTier;

    public bool isPremium => priceTier > 0;
}
