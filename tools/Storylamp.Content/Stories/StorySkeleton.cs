using System.Text.RegularExpressions;

namespace Storylamp.Content.Stories;

/// <summary>
/// What is left of a compiled story without its words: all that a saved game depends on, and so what the languages of a
/// chapter must share.
/// </summary>
public static partial class StorySkeleton
{
    public static string Of(string compiledStory) =>
        Words().Replace(compiledStory, text => "\"^" + ChoiceId().Match(text.Groups[1].Value).Value);

    [GeneratedRegex("""
        "\^((?:[^"\\]|\\.)*)"
        """)]
    private static partial Regex Words();

    [GeneratedRegex(@"^(FREE \w+|PRICE_TIER \d+ ID \w+)")]
    private static partial Regex ChoiceId();
}
