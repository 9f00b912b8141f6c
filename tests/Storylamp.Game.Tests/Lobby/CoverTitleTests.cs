/*
 * Lays out the previewBookName of each language in each book.json under content/books, in both
 * cover templates, and fails if a line had to be cut short. The two title blocks are placed once
 * and take one title after another.
 */
using System.Text.Json.Nodes;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Tests.Lobby;

public class CoverTitleTests
{
    private static readonly IReadOnlyList<string> Titles =
    [
        .. Directory.EnumerateFiles(Path.Combine(SourceFiles.Repository, "content", "books"), "book.json", SearchOption.AllDirectories)
            .SelectMany(file => JsonNode.Parse(File.ReadAllText(file))!["texts"]!.AsObject())
            .Select(language => (string)language.Value!["previewBookName"]!),
    ];

    [AvaloniaFact]
    public void Every_title_can_be_read_in_full_below_its_cover()
    {
        using var game = new TestGame();
        TextBlock[] places = [AddPlace(game, new LobbyBookCoverTemplate()), AddPlace(game, new MoreBooksInSeriesCoverTemplate())];
        // The predicate does the work itself: the screen must update after the texts are set, or
        // HasCollapsed would tell of the title before. A title that fails is named by the
        // assertion.
        Assert.DoesNotContain(Titles, title =>
        {
            foreach (var place in places)
                place.Text = title;
            game.Screen.Update();
            return places.Any(place => place.TextLayout.TextLines.Any(line => line.HasCollapsed));
        });
    }

    private static TextBlock AddPlace(TestGame game, CommonBookCoverTemplate cover)
    {
        game.Host.Canvas.uiRoot.Children.Add(cover);
        game.Screen.Update();
        return cover.GetVisualDescendants().OfType<TextBlock>().Single(text => text.Name == "Title");
    }
}
