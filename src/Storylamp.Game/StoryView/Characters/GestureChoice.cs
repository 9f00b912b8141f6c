using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Decides between the two gestures that an expression may have: "surprised" and "surprised_again".</summary>
public static class GestureChoice
{
    private const string Surprised = "surprised";

    /// <param name="pictures">What shows gestures: the heroine's arm and the sleeve over it, or others as a whole. All must know the second one.</param>
    /// <param name="expression">What somebody is about to feel.</param>
    /// <param name="words">What they say with it. The same words have the same gesture, whenever they are read.</param>
    /// <param name="isNewThought">Whether they have made the one gesture already, and go on with the other.</param>
    /// <param name="isHeroine">Whether it is she. Her first surprise is a hand at the mouth, and nobody speaks through their fingers.</param>
    public static string Of(IEnumerable<Sprite[]> pictures, string expression, string words, bool isNewThought = false, bool isHeroine = true)
    {
        var second = expression + NamedSprites.Again;
        var isSecond = isHeroine && expression == Surprised ? words.Length > 0 : words.Length % 2 != 0 != isNewThought;
        return isSecond && pictures.All(sprites => sprites.FindNamed(second) != null) ? second : expression;
    }
}
