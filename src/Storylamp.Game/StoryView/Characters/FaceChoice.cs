using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Decides between the two faces that an expression may have: "surprised" and "surprised_calmly".</summary>
public static class FaceChoice
{
    /// <summary>How many letters somebody says at once who is beside themselves, as "What?" or "Ansel!".</summary>
    private const int LongestCry = 12;

    /// <param name="person">Whose face it is.</param>
    /// <param name="expression">What somebody is about to feel.</param>
    /// <param name="words">What they say or hear with it. The same words have the same face, whenever they are read.</param>
    public static string Of(CommonCharacterAsset person, string expression, string words)
    {
        var calm = expression + NamedSprites.Calmly;
        // Sorrow and joy have both faces in a talk. A surprise is loud only where words are.
        var isCalm = !IsCry(words) && (expression is "surprised" or "angry" || words.Length % 2 == 0);
        return isCalm && person.facialExpressionSprites.FindNamed(calm) != null ? calm : expression;
    }

    /// <summary>The faces that somebody may have in a full picture, the best first. What is painted there follows the same rule (`content/art/studio/scene.py`).</summary>
    public static IEnumerable<string> InPicture(string expression, string words)
    {
        var calm = expression + NamedSprites.Calmly;
        return IsCry(words) ? [expression, calm] : [calm, expression];
    }

    private static bool IsCry(string words) => words.Length <= LongestCry || words.Contains('!', StringComparison.Ordinal);
}
