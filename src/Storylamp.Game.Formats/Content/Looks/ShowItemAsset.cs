using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>A thing that the story holds up for the player to see.</summary>
public sealed class ShowItemAsset
{
    public Sprite? sprite;
    public bool fullscreen;
    public CanvasPoint fullscreenPosition;
}
