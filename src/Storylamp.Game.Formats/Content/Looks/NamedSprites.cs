using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Pictures of which one is shown at a time, with what they show in their names: "body_sad_shy".</summary>
public static class NamedSprites
{
    /// <summary>What follows a word where a picture shows it in another way: "body_happy_again" does not show "happy", but "happy_again".</summary>
    public const string Again = "_again";
    public const string Calmly = "_calmly";

    /// <summary>What stands before a gesture where a picture shows hands on their way to it, from rest on: "body_hardly-happy".</summary>
    public static readonly string[] OnTheWay = ["hardly-", "nearly-"];

    /// <summary>The first one with a whole word in its name.</summary>
    public static Sprite? FindNamed(this Sprite[] sprites, string word) => Array.Find(sprites, sprite =>
    {
        var name = $"_{sprite.Name.Split('.')[0]}_";
        return Shows("_") && !Shows(Again + "_") && !Shows(Calmly + "_");

        bool Shows(string end) => name.Contains($"_{word}{end}", StringComparison.Ordinal);
    });
}
