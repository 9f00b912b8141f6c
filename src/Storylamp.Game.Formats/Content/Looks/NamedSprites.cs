using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Pictures of which one is shown at a time, with what they show in their names: "body_sad_shy".</summary>
public static class NamedSprites
{
    /// <summary>The first one with a whole word in its name.</summary>
    public static Sprite? FindNamed(this Sprite[] sprites, string word) =>
        Array.Find(sprites, sprite => $"_{sprite.Name.Split('.')[0]}_".Contains($"_{word}_", StringComparison.Ordinal));
}
