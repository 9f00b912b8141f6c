/*
 * Asks the game to play a book and checks which command follows, or whether the player is stopped
 * by an update panel or a question first. Each test opens a lobby with a few books, changes the
 * loaded data or the saved story, sends a notification and reads what was heard or stored.
 * Listening begins after the lobby is open, so its start does not count.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Books;
using Storylamp.Game.Core;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public sealed class StartingBooksTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A needed version of 99.0.0 stops the book whether it is read or not, and no command is
    /// heard. With 1.0.0 an unread book starts and a read one opens its preview.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("1.0.0", false, "UnlockAndPlayChapterCommand")]
    [InlineData("99.0.0", false, "")]
    [InlineData("99.0.0", true, "")]
    [InlineData("1.0.0", true, "OpenBookPreviewCommand")]
    public void The_version_is_checked_first_and_then_whether_the_book_is_read(string neededVersion, bool isRead, string expected)
    {
        var book = Book("a1");
        book.nextBookInSeries = "a2";
        _game.OpenLobby(Book("ml1"), book, Book("a2"));
        // The loaded data is changed after the lobby has opened, because the command is given an
        // id alone and has to find the book in it.
        var data = _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!;
        data.chapterManifest!.requiredAppVersion = Version.FromString(neededVersion)!.Value;
        data.chapterProgress.hasCompleted = isRead;
        _game.Listen("UnlockAndPlayChapterCommand", "OpenBookPreviewCommand");
        _game.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = "a1" });
        _game.RunFor(1);
        Assert.Equal(expected, string.Join(' ', _game.Heard));
        // An empty expectation also means that the update window must be showing, and any other
        // that it must not.
        Assert.Equal(expected.Length == 0, _game.Facade.GetCriticalUpdateUIMediator().window.IsVisible);
    }

    /// <summary>As on a second device, whose language is another one.</summary>
    [AvaloniaTheory]
    [InlineData("de", "question/negative", false)]
    [InlineData("de", "question/positive", true)]
    [InlineData("", null, true)]
    [InlineData("en", null, true)]
    public void Who_left_the_chapter_in_another_language_is_asked_before_it_begins_anew(string language, string? answer, bool isStarted)
    {
        // The game itself runs in English. A saved story in "de" therefore leads to the question,
        // while "en" or an empty language code starts the chapter at once.
        _game.OpenLobby(Book("ml1"));
        _game.Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        BookProgressUtility.SetStoryStateFor(
            _game.Facade, "ml1", new StoryStateJsonDataVO { stateJson = "{}", lastOpenedLanguageCode = language }, new CurrentChapterCustomStateVO());
        _game.Listen("UnlockAndPlayChapterCommand");
        _game.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = "ml1" });
        _game.RunFor(1);
        if (answer != null)
        {
            // Nothing may start while the question is still open.
            Assert.Empty(_game.Heard);
            Assert.StartsWith("Start the chapter again?\nYou've read this chapter in German so far.", _game.Screen.Announced);
            _game.Screen.Tap(answer);
            _game.RunFor(1);
        }
        Assert.Equal(isStarted, _game.Heard.Count == 1);
    }

    /// <summary>Books that are sold whole never are the one to read on, nor is one that could not be paid for.</summary>
    [AvaloniaFact]
    public void The_book_read_last_stays_at_the_head_of_the_lobby_when_a_book_of_another_kind_is_bought()
    {
        var exclusive = Book("b1");
        exclusive.isExclusiveCollectionBook = true;
        _game.OpenLobby(Book("ml1"), Book("a1"), exclusive);
        // With the soft start completed, a chosen genre and a1 as the last book, a change to
        // either value by the next command can be seen.
        _game.Facade.GetSoftStartProxy().proxyData.softStartCompleted = true;
        _game.Facade.GetSoftStartProxy().proxyData.softStartSelectedGenre = SoftStartGenre.Sweet;
        _game.Facade.GetPlayerPlaythroughProgressProxy().SetLastBook("a1");
        var chapter = _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("b1")!.chapterManifest!;
        _game.Facade.SendNotification(UnlockAndPlayChapterCommand.Name, new UnlockAndPlayChapterCommand.Config { chapterManifest = chapter });
        // Starting b1 turns the chosen genre from Sweet to Other but leaves a1 as the last played
        // book.
        Assert.Equal(SoftStartGenre.Other, _game.Facade.GetSoftStartProxy().GetSelectedGenre());
        Assert.Equal("a1", _game.Facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId());
    }

    [AvaloniaFact]
    public void The_update_panel_leaves_nothing_behind_when_it_is_closed()
    {
        _game.OpenLobby(Book("ml1"));
        _game.Facade.GetCriticalUpdateUIMediator().ShowUI(new Version(99, 0, 0));
        _game.RunFor(1);
        _game.Screen.Tap("criticalUpdate/close");
        // The panel is closed by its own button, and the shared window stack must then be empty,
        // or the game would still count a window as open.
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }
}
