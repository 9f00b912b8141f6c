using Storylamp.Engine.Bundles;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.Content;

/// <summary>An additional picture that moves before a place: the beam of a lighthouse, a flame.</summary>
public sealed class BackgroundSprite
{
    public Sprite? sprite;

    /// <summary>Where it lies on the place's picture, from that one's upper left.</summary>
    public Placement place;

    /// <summary>What the picture turns and grows about, and its one movement, which goes on without end.</summary>
    public SkeletonData movement = new();
}
