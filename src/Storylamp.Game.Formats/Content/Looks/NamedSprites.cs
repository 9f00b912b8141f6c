using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Pictures of which one is shown at a time, with what they show in their names: "body_sad_shy".</summary>
public static class NamedSprites
{
    /// <summary>What a picture shows otherwise than the first one of its word: "body_happy_again" does not show "happy", but "happy_again".</summary>
    private static readonly string[] Kinds = ["again", "calmly"];

    /// <summary>The first one with a whole word in its name.</summary>
    public static Sprite? FindNamed(this Sprite[] sprites, string word) => Array.Find(sprites, sprite =>
    {
        var name = $"_{sprite.Name.Split('.')[0]}_";
        return name.Contains($"_{word}_", StringComparison.Ordinal) && !Array.Exists(Kinds, kind => name.Contains($"_{word}_{kind}_", StringComparison.Ordinal));
    });
}
