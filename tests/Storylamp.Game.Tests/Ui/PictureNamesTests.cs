/*
 * Searches the source text for names used in code that no view or theme defines. Both tests first
 * collect the defined names into a set, then hand Rules.Hold one message for each use that is not
 * in it. The four generated patterns decide what counts as a definition and what as a use.
 */
using System.Text.RegularExpressions;

namespace Storylamp.Game.Tests.Ui;

/// <summary>A name that no theme knows shows nothing, and says nothing.</summary>
public sealed partial class PictureNamesTests
{
    [Fact]
    public void Every_picture_that_the_game_asks_for_is_drawn()
    {
        var drawn = SourceFiles.In("", "*.axaml").SelectMany(file => Drawing().Matches(File.ReadAllText(file)))
            .Select(key => key.Groups[1].Value).ToHashSet();
        Rules.Hold(
            from file in SourceFiles.In("")
            from Match name in Name().Matches(File.ReadAllText(file))
            where !drawn.Contains(name.Groups[1].Value)
            select $"{Path.GetFileName(file)} shows {name.Groups[1].Value}, which nothing draws. An offer's picture belongs in Ui/Theme/OfferPictures.axaml.");
    }

    [Fact]
    public void Every_window_that_the_game_loads_is_there()
    {
        // ToDictionary throws on a repeated key, so no two of these source files may share a name.
        var texts = SourceFiles.In("").ToDictionary(file => Path.GetFileName(file), File.ReadAllText);
        var known = texts.Values.SelectMany(text => Template().Matches(text)).Select(template => template.Groups[1].Value).ToHashSet();
        Rules.Hold(
            from file in texts
            from Match window in Window().Matches(file.Value)
            where !known.Contains(window.Groups[1].Value)
            select $"{file.Key} loads {window.Groups[1].Value}, but no view has that [WindowTemplate].");
    }

    [GeneratedRegex("x:Key=\"([A-Za-z0-9]+)\"")]
    private static partial Regex Drawing();

    /// <summary>
    /// Takes a whole literal that begins with a capital and ends in Picture.
    /// </summary>
    [GeneratedRegex("\"([A-Z][A-Za-z0-9]*Picture)\"")]
    private static partial Regex Name();

    /// <summary>
    /// The capture stops at the closing quote, so further arguments of the attribute do not matter.
    /// </summary>
    [GeneratedRegex(@"\[WindowTemplate\(""([^""]+)""")]
    private static partial Regex Template();

    /// <summary>A template stands before the name of its mediator.</summary>
    [GeneratedRegex(@"""((?:\w+/)?UI\w+)"", \w+\.Name\b")]
    private static partial Regex Window();
}
