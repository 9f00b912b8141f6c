namespace Storylamp.Game.Content;

/// <summary>A look that the heroine can wear.</summary>
public interface IPlayerAsset
{
    string playerAssetId { get; }

    int playerAssetPriceTier { get; }

    bool isPremium => playerAssetPriceTier > 0;
}
