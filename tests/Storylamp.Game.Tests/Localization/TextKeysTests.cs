/*
 * Searches the sources and the .axaml files for quoted text keys and reports each one that the
 * English texts lack. Keys that are put together at run time are not found this way.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Storylamp.Game.Tests.Localization;

public sealed partial class TextKeysTests
{
    [Fact]
    public void Every_text_that_the_game_asks_for_is_written()
    {
        using var texts = JsonDocument.Parse(File.ReadAllText(Path.Combine(SourceFiles.Repository, "content", "texts", "en.json")));
        // The query yields a message for each missing key, and the first group of the match is the
        // key without its quotes.
        Rules.Hold(
            from file in SourceFiles.In("").Concat(SourceFiles.In("", "*.axaml"))
            from Match key in Key().Matches(File.ReadAllText(file))
            where !texts.RootElement.TryGetProperty(key.Groups[1].Value, out _)
            select $"{Path.GetFileName(file)} shows {key.Groups[1].Value}: write it in content/texts/en.json. The other languages can wait, but not for a release.");
    }

    /// <summary>A whole key; one that ends in "_" is the beginning of several.</summary>
    [GeneratedRegex("\"(#[a-z][a-z0-9_]*[a-z0-9])\"")]
    private static partial Regex Key();
}
