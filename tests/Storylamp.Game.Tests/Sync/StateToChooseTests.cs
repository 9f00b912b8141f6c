using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Sync;
using Storylamp.Game.Tests.Ui;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Sync;

public sealed class StateToChooseTests
{
    [AvaloniaTheory]
    [InlineData("Anna", "Berta", "ml1")]
    [InlineData("Anna", "Anna", "ml2")]
    public void The_book_that_differs_stands_above_one_that_was_opened_later(string here, string there, string book)
    {
        using var game = new TestGame().OpenLobby(Book("ml1"), Book("ml2"));
        var view = new StateUIHolder();
        view.Show("", State(here), State(there), game.Facade);
        Assert.Equal(book, view.FindControl<TextBlock>("Book")!.Text);
        Assert.False(view.FindControl<TextBlock>("OtherBooks")!.IsVisible);
    }

    private static SyncPublicPlayerState State(string heroine) => new()
    {
        ["ml1"] = $$"""{ "chapterNumber": "1", "name": "{{heroine}}", "lastOpened": "2026-03-01T18:00:00Z" }""",
        ["ml2"] = """{ "chapterNumber": "1", "name": "Clara", "lastOpened": "2026-03-01T19:00:00Z" }""",
    };
}
