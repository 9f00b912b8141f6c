using Storylamp.Game.Content;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Harness;

/// <summary>The whole game, for a player who has been here before.</summary>
internal static class LobbyGame
{
    /// <summary>Starts the game with a catalogue; it has not come to the lobby yet.</summary>
    public static TestGame LaunchWithBooks(
        this TestGame game, BookListManifest books, Func<PlatformServices, PlatformServices>? change = null, string settings = "{}")
    {
        game.Host.Files.SaveObjectToFile(
            Path.Combine(game.Host.PlayerFolder, "plthr"),
            new PlayerPlaythroughProgressVO { isFirstLaunch = false, hasSeenBookPreviewV2InitialAnimation = true });
        game.LaunchAgain(change, settings);
        game.Publish("lobby_book_lists/v2/en", TestBooks.Files(books));
        return game;
    }

    /// <summary>Starts the game for a new player, who comes straight into the first chapter of a book.</summary>
    public static TestGame LaunchIntoFirstChapter(this TestGame game, string settings)
    {
        var isInChapter = false;
        game.LaunchAgain(settings: settings).Publish("lobby_book_lists/v2/en", TestBooks.Files(TestBooks.List(TestBooks.Book("ml1"))));
        using var chapter = new NotificationObserver(game.Facade, LoadChapterContentsCommand.LoadBookContents);
        chapter.onNotificationReceived += _ => isInChapter = true;
        game.RunUntil(() => isInChapter);
        game.RunFor(2);
        return game;
    }

    /// <summary>Starts the game and waits until the player sees the lobby.</summary>
    public static TestGame OpenLobby(this TestGame game, params LocalizedBookManifest[] books)
    {
        game.Listen("OnLobbyLoadedEvent");
        game.LaunchWithBooks(TestBooks.List(books)).RunUntil(() => game.Heard.Contains("OnLobbyLoadedEvent"));
        game.RunFor(1);
        game.Heard.Clear();
        return game;
    }
}
