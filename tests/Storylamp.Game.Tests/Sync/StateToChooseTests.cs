/*
 * Checks what StateUIHolder shows of a saved state when a player has to choose between two. Each
 * test builds small states with State, passes them to Show beside the state to compare with, and
 * reads the named text blocks.
 */
using System.Text.Json.Nodes;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Sync;
using Storylamp.Game.Tests.Ui;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Sync;

public sealed class StateToChooseTests
{
    [AvaloniaTheory]
    [InlineData("ml1", "ml1")]
    [InlineData("ml2", "ml2")]
    // An earlier version did not write it down.
    [InlineData(null, "ml2")]
    public void The_book_that_was_read_last_stands_below_its_time_and_then_the_others_that_differ(string? lastRead, string book)
    {
        using var game = new TestGame().OpenLobby(Book("ml1"), Book("ml2"));
        var view = new StateUIHolder();
        foreach (var there in (string[])["Anna", "Berta"])
        {
            view.Show("", State("Anna", lastRead), State(there, lastRead), game.Facade);
            Assert.Equal(book, view.FindControl<TextBlock>("Book")!.Text);
            // Only ml1 can differ between the two states. It counts among the other books when ml2
            // is the one shown and the heroines are Anna and Berta. The view is used twice, so
            // Show must also update what it showed before.
            Assert.Equal(book == "ml2" && there == "Berta", view.FindControl<TextBlock>("OtherBooks")!.IsVisible);
        }
    }

    [AvaloniaTheory]
    [InlineData("Mira: Come in.\n", "Come in.")]
    [InlineData("Narrator: Six: late.\n", "Six: late.")]
    [InlineData("CMD FadeToBG harbour\n", "")]
    [InlineData("", "")]
    [InlineData(null, "")]
    public void The_words_that_the_book_was_left_with_stand_below_it(string? line, string words)
    {
        using var game = new TestGame().OpenLobby(Book("ml1"), Book("ml2"));
        var (view, state) = (new StateUIHolder(), State("Anna", "ml1"));
        if (line != null)
        {
            // JSON is nested as text here: the book is a string within the state, and stateJson a
            // string within the book. Each level has to be read, changed and written back.
            var book = state["ml1"].FromJson<SyncPublicPlayerState>();
            book["stateJson"] = new JsonObject { ["text"] = line }.ToJsonString();
            state["ml1"] = book.ToJson();
        }
        view.Show("", state, State("Anna", "ml1"), game.Facade);
        var shown = view.FindControl<TextBlock>("LastWords")!;
        Assert.Equal((words, words.Length > 0), (shown.Text ?? "", shown.IsVisible));
    }

    private static SyncPublicPlayerState State(string heroine, string? lastRead)
    {
        // ml2 was opened an hour after ml1, which decides the case without last_read_book.
        var state = new SyncPublicPlayerState
        {
            ["ml1"] = $$"""{ "chapterNumber": "1", "name": "{{heroine}}", "lastOpened": "2026-03-01T18:00:00Z" }""",
            ["ml2"] = """{ "chapterNumber": "1", "name": "Clara", "lastOpened": "2026-03-01T19:00:00Z" }""",
        };
        if (lastRead != null)
            state["last_read_book"] = lastRead;
        return state;
    }
}
