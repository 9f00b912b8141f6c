/*
 * Follows the game from its launch, or from the end of a chapter, to the lobby, including late,
 * broken and silent sources. Each test prepares the catalogue or the saved progress, lets the game
 * run, and reads from Heard which of the notifications given to Listen were sent. Listen therefore
 * has to come before the step whose notifications count. A further RunFor after the expected one
 * gives a wrong second one time to turn up.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Backend.Settings;
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public sealed class LobbyLoadingTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_reload_while_the_store_is_late_leads_to_one_lobby()
    {
        // Filled in by the lambda below during the launch, so it can be used only after
        // LaunchWithBooks.
        WaitingBank bank = null!;
        _game.Listen("OnLobbyLoadingCompleted", "LoadBookCovers", "OnErrorLoadingLobby");
        _game.LaunchWithBooks(List(Book("ml1")), platform => platform with { Bank = bank = new WaitingBank(platform.Bank) });
        _game.RunUntil(() => _game.Facade.HasProxy(LoadedLobbyBooksProxy.Name));
        _game.RunFor(1);
        var first = _game.Facade.GetLobbyWindowMediator();
        // The first loading is still waiting for the bank here, so two loadings are under way when
        // the answer comes.
        _game.Facade.SendNotification(ReloadLobbyCommand.ReloadLobby);
        _game.RunFor(2);
        bank.Answer();
        _game.RunUntil(() => _game.Heard.Contains("OnLobbyLoadingCompleted"));
        _game.RunFor(2);
        // Each name stands here once although two loadings were begun; the one that was overtaken
        // must stay silent.
        Assert.Equal(["LoadBookCovers", "OnLobbyLoadingCompleted"], _game.Heard);
        Assert.NotSame(first, _game.Facade.GetLobbyWindowMediator());
    }

    [AvaloniaFact]
    public void An_empty_catalogue_opens_an_empty_lobby()
    {
        _game.OpenLobby();
        Assert.True(_game.Facade.GetLobbyWindowMediator().window.IsVisible);
    }

    [AvaloniaFact]
    public void A_lobby_that_cannot_be_loaded_is_reported_once()
    {
        _game.Listen("OnErrorLoadingLobby", "OnLobbyLoadingCompleted");
        _game.LaunchWithBooks(List(Book("ml1")));
        // The text is not JSON, so no catalogue can be read from it.
        _game.Publish("lobby_book_lists/v2/en", ("book_list.json", "no list"));
        _game.RunUntil(() => _game.Heard.Count > 0);
        _game.RunFor(2);
        Assert.Equal(["OnErrorLoadingLobby"], _game.Heard);
    }

    [AvaloniaFact]
    public void A_new_player_goes_straight_into_the_first_chapter()
    {
        // The lobby event is listened for as well, so that a lobby shown on the way to the chapter
        // would fail the comparison.
        _game.Listen(LoadChapterContentsCommand.LoadBookContents, "OnLobbyLoadedEvent");
        _game.LaunchAgain().Publish("lobby_book_lists/v2/en", Files(List(Book("a1"), Book("ml1"))));
        _game.RunUntil(() => _game.Heard.Count > 0);
        Assert.Equal([LoadChapterContentsCommand.LoadBookContents], _game.Heard);
        // ml1 is the second book in the list, so the first chapter is not simply that of the first
        // book.
        Assert.True(BookProgressUtility.GetChapterProgressFor(_game.Facade, "ml1")!.hasAlreadyStarted);
        Assert.False(_game.Facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch());
    }

    [AvaloniaFact]
    public void Escape_leads_from_a_chapter_that_cannot_be_loaded_to_the_lobby()
    {
        _game.LaunchAgain().Publish("lobby_book_lists/v2/en", Files(List(Book("ml1"))));
        _game.RunUntil(() => _game.Facade.FindCustomMessageWindowMediator()?.Window.IsVisible == true);
        _game.RunFor(1);
        _game.Listen("OnLobbyLoadingCompleted");
        _game.Screen.Press(PhysicalKey.Escape);
        _game.Screen.Press(PhysicalKey.Escape);
        _game.RunUntil(() => _game.Heard.Count > 0);
        _game.RunFor(2);
        Assert.True(_game.Facade.GetCurrentGameStateProxy().IsLobby());
        // The pattern covers both window types before the visibility is tested, so a window that
        // is still in the tree but hidden is allowed.
        Assert.DoesNotContain(_game.Host.Canvas.GetVisualDescendants(), shown => shown is UILoadingWindow or CustomMessageWindow && shown.IsEffectivelyVisible);
    }

    [AvaloniaFact]
    public void From_a_chapter_one_gets_back_to_the_lobby_while_the_server_keeps_silent()
    {
        SimulatedPlatform.Create(_game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        _game.LaunchWithCatalogue();
        _game.RunUntil(() => _game.Facade.FindCurrentGameStateProxy()?.IsChapter() == true);
        _game.RunFor(2);
        // Each answer would take 10000 seconds, far beyond the 25 allowed below, so the lobby can
        // only come if it does not wait for the server.
        _game.Server.Faults.Add(new FaultSettings { Method = "*", DelaySeconds = 10000 });
        _game.Listen("OnLobbyLoadingCompleted");
        _game.Facade.SendNotification(EndChapterCommand.UnloadStoryAndGoToLobby, false);
        _game.RunUntil(() => _game.Heard.Count > 0, withinSeconds: 25);
    }

    [AvaloniaTheory]
    [InlineData(1, "LoadBookContents")]
    [InlineData(2, "OpenBookPreviewCommand")]
    public void A_book_that_was_asked_for_opens_as_far_as_it_is_the_players(int chapter, string expected)
    {
        // Saved before the lobby opens, so that the lobby is built with this place. Chapter 1 is
        // free and is loaded at once; chapter 2 has to be bought, so the player gets the preview
        // instead.
        BookProgressUtility.SetChapterProgressFor(_game.Facade, "a1", new BookProgressCurrentChapterVO { chapterNumber = chapter });
        _game.OpenLobby(Book("ml1"), Book("a1", 3));
        _game.Listen("LoadBookContents", "OpenBookPreviewCommand", LobbyShownAfterLaunchOrChapterCommand.Name);
        // The lobby is already open, so the end of its loading is announced once more by hand, now
        // with a book pending.
        _game.Facade.GetCurrentSplashLoadingProgressProxy().SetPendingBook("a1");
        _game.Facade.SendNotification("OnLobbyLoadingCompleted");
        Assert.Equal([expected], _game.Heard.Where(name => name != "OnLobbyLoadedEvent"));
    }
}
