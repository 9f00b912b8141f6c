using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Anybody but the heroine; the narrator, too, who has no pictures.</summary>
public sealed class NpcAsset : CommonCharacterAsset
{
    public Sprite? hairSprite;
    public Placement hairPosition;

    public Sprite? hairBackSprite;
    public Placement hairBackPosition;
}
