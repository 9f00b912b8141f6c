using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Decides between the two gestures that an expression may have: "surprised" and "surprised_again".</summary>
public static class GestureChoice
{
    private const string Surprised = "surprised";

    /// <param name="arms">The arm and the sleeve over it. Both must know the second gesture.</param>
    /// <param name="expression">What somebody is about to feel.</param>
    /// <param name="words">What they say with it. The same words have the same gesture, whenever they are read.</param>
    /// <param name="isNewThought">Whether they have made the one gesture already, and go on with the other.</param>
    public static string Of(IEnumerable<ArmPictures> arms, string expression, string words, bool isNewThought = false)
    {
        var second = expression + "_again";
        // The first surprise is a hand at the mouth, and nobody speaks through their fingers.
        var isSecond = expression == Surprised ? words.Length > 0 : words.Length % 2 != 0 != isNewThought;
        return isSecond && arms.All(arm => arm.FindGesture(second) != null) ? second : expression;
    }
}
