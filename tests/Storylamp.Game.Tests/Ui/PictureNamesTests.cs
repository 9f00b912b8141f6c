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

    [GeneratedRegex("x:Key=\"([A-Za-z0-9]+)\"")]
    private static partial Regex Drawing();

    [GeneratedRegex("\"([A-Z][A-Za-z0-9]*Picture)\"")]
    private static partial Regex Name();
}
