/*
 * Drives the open lobby and the windows over it by taps, keys and notifications: previews, tabs,
 * the shop and the questions before a restart. A test taps a button by its id, lets the game run
 * until the windows have settled, and then checks visibility, shown or announced texts, focus, or
 * the notifications in Heard. Tests about moments in between go round the Tap helper, because it
 * waits a whole second. Several tests change the progress or manifest of a loaded book directly;
 * they do so before opening the window that has to show it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Ui;
using Storylamp.Game.Ui;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public sealed class LobbyWindowsTests : IDisposable
{
    /// <summary>
    /// ml1 and ml2 belong to one series while a1 stands alone. ml1 and a1 have more than one
    /// chapter, so that they can stand at a chapter 2 that exists.
    /// </summary>
    private readonly TestGame _game = new TestGame().OpenLobby(
        Book("ml1", 3, groups: ("#best", 1)), Book("ml2", groups: ("#best", 2)), Book("a1", 2, groups: ("#best", 3)));

    private UILobbyWindow Lobby => _game.Facade.GetLobbyWindowMediator().window;

    private PlayBookPreviewWindow Preview => _game.Facade.GetPlayBookPreviewWindowMediator().Window;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_tapped_cover_opens_its_book_and_back_leads_to_the_lobby()
    {
        Tap("lobby/best/a1");
        Assert.Contains("a1 chapter 1", _game.Screen.Texts);
        Assert.Equal("a1", _game.Facade.GetCurrentlyPreviewingBookProxy().chapterManifest!.GetFullId());
        Assert.False(Lobby.IsVisible);
        Tap("topMenu/back");
        Assert.True(Lobby.IsVisible);
        Assert.False(Preview.IsVisible);
        // The proxy lives only as long as a preview is open; one left behind would still name a1
        // as the previewed book.
        Assert.False(_game.Facade.HasProxy(CurrentlyPreviewingBookProxy.Name));
    }

    /// <summary>Otherwise its own cover, under it, looks like another one that the game recommends.</summary>
    [AvaloniaFact]
    public void The_only_book_of_a_series_stands_under_a_title_that_says_what_is_shown()
    {
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!.bookManifest.isFullyReleased = true;
        Tap("lobby/best/a1");
        // Texts before the heading are skipped, because a1 may also be written elsewhere on the
        // page. From there on the order counts: heading, own cover, then the remark.
        Assert.Equal(["In this series", "a1", "One of a kind"], _game.Screen.Texts.SkipWhile(text => text != "In this series").Where(text => text is "In this series" or "a1" or "One of a kind"));
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Enter_shows_what_the_next_chapter_costs_and_pays_only_for_who_does_not_just_read_on(bool hasJustRead)
    {
        // Chapter 2 of ml1 costs something, which is what makes Enter more than a way to read on.
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("ml1")!.chapterProgress.chapterNumber = 2;
        _game.Facade.SendNotification(UpdateQuickContinueBookCommand.Name);
        _game.Listen(TryPlayingBookCommand.Name);
        if (hasJustRead)
        {
            // Enter is pressed while the state is still Chapter, as by someone who is tapping
            // through the last lines when the lobby appears.
            _game.Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Chapter);
            _game.Screen.Press(PhysicalKey.Enter);
        }
        _game.Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        _game.RunFor(2);
        _game.Screen.Press(PhysicalKey.Enter);
        // The first Enter in the lobby only puts the visible focus on the play button, whose price
        // can then be seen; nothing has been paid yet.
        Assert.Contains(":focus-visible", Lobby.GetLogicalDescendants().OfType<Button>().First(button => button.Name == "PlayButton").Classes);
        // Who has just read presses at about 2, 4, 6 and 8 seconds, counting the Enter above, and
        // none of these begins the chapter; the press after a pause of four seconds does. The
        // other player needs just the press at 4 seconds, and the later rounds only let time pass.
        for (var i = 0; i < 3; i++)
        {
            _game.RunFor(2);
            if (hasJustRead || i == 0)
                _game.Screen.Press(PhysicalKey.Enter);
        }
        Assert.Equal(hasJustRead ? 0 : 1, _game.Heard.Count);
        _game.RunFor(4);
        _game.Screen.Press(PhysicalKey.Enter);
        Assert.NotEmpty(_game.Heard);
    }

    /// <summary>The bar with the counters is there a moment before the lobby.</summary>
    [AvaloniaFact]
    public void Who_comes_from_a_chapter_has_the_focus_on_the_book_that_Enter_opens()
    {
        _game.Facade.GetLobbyWindowMediator().Hide();
        _game.Facade.SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        // Shift opens nothing, but it is a key press in each phase: under the splash, between
        // splash and lobby, and in the lobby. None of them may leave the focus on something other
        // than the main button.
        _game.Screen.Press(PhysicalKey.ShiftLeft);
        _game.Facade.SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
        _game.Screen.Press(PhysicalKey.ShiftLeft);
        _game.Facade.GetLobbyWindowMediator().Show();
        _game.Screen.Press(PhysicalKey.ShiftLeft);
        _game.RunFor(3);
        Assert.Equal(Lobby.mainButton, TopLevel.GetTopLevel(Lobby)!.FocusManager!.GetFocusedElement());
        // Two nulls would pass as equal above, so the button itself is checked too.
        Assert.NotNull(Lobby.mainButton);
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_what_more_there_is_about_a_book()
    {
        Tap("lobby/best/ml1");
        _game.RunFor(2);
        Tap("preview/arrow");
        // The first tap on the arrow unfolds the series and reads out ml2 with it. The second
        // folds it again, and then exactly the title must be announced.
        Assert.Contains("ml2", _game.Screen.Announced);
        Tap("preview/arrow");
        Assert.Equal("ml1", _game.Screen.Announced);
    }

    [AvaloniaFact]
    public void Another_book_of_the_series_takes_the_place_of_the_first_one()
    {
        Tap("lobby/best/ml1");
        Tap("preview/arrow");
        Tap("preview/series/ml2");
        Assert.Contains("ml2 chapter 1", _game.Screen.Texts);
        // The preview of ml2 has replaced that of ml1 instead of lying over it, so a single step
        // back leads to the lobby.
        Assert.Single(_game.Facade.GetCurrentClosableWindowStackProxy().WindowStack);
    }

    [AvaloniaFact]
    public void A_preview_under_another_one_is_the_previewed_book_again()
    {
        // As a book of the collection ml2 gets a preview over that of ml1, so that there are two
        // to go back through.
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("ml2")!.bookManifest.isExclusiveCollectionBook = true;
        Tap("lobby/best/ml1");
        Tap("preview/arrow");
        Tap("preview/series/ml2");
        Assert.Equal("ml2", _game.Facade.GetCurrentlyPreviewingBookProxy().chapterManifest!.GetFullId());
        Tap("topMenu/back");
        // Both previews share one proxy for the current book, so closing the upper one has to set
        // it back to ml1.
        Assert.Equal("ml1", _game.Facade.GetCurrentlyPreviewingBookProxy().chapterManifest!.GetFullId());
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void Windows_over_one_another_lead_back_to_the_lobby_in_any_order(bool isUpperClosedFirst)
    {
        Tap("lobby/best/a1");
        // The probe plays a full-screen window that tells of itself only through the shown and
        // hidden notifications.
        var upper = new ProbeWindowMediator("CalendarMediator", new ProbeWindow(), _game.Facade);
        _game.Facade.SendNotification(UIWindowMediator.OnFullScreenUIWindowShown, upper);
        Assert.False(Preview.IsVisible);
        if (isUpperClosedFirst)
            _game.Facade.SendNotification(UIWindowMediator.OnFullScreenUIWindowHidden, upper);
        // With the upper window gone the preview is back; otherwise it stays hidden, and is closed
        // below while it is covered.
        Assert.Equal(isUpperClosedFirst, Preview.IsVisible);
        _game.Facade.GetPlayBookPreviewWindowMediator().Close();
        if (!isUpperClosedFirst)
            _game.Facade.SendNotification(UIWindowMediator.OnFullScreenUIWindowHidden, upper);
        // In either order the lobby may return only when both windows are gone: the last step is
        // the closing of the preview in one case and the hiding of the probe in the other.
        Assert.True(Lobby.IsVisible);
    }

    [AvaloniaFact]
    public void A_window_that_was_opened_while_another_slid_in_stays_in_front()
    {
        _game.Facade.FindShop()!.TryShow(IShopWindow.Regular);
        // No time passes after TryShow, so the shop is still on its way in when the settings are
        // opened.
        _game.Facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Settings);
        _game.RunFor(1);
        Assert.Contains("Settings", _game.Screen.Texts);
        Assert.DoesNotContain("The shop", _game.Screen.Texts);
        _game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        _game.RunFor(1);
        // The shop was only covered, so one step back brings it up rather than the lobby.
        Assert.Contains("The shop", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void A_tab_whose_window_is_closed_can_be_opened_again()
    {
        Tap("navigation/rewards");
        Assert.False(Lobby.IsVisible);
        _game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        _game.RunFor(1);
        Assert.True(Lobby.IsVisible);
        // The window was closed by going back and not through a tab. If the tab still counted as
        // the current one, this tap would do nothing.
        Tap("navigation/rewards");
        Assert.False(Lobby.IsVisible);
    }

    [AvaloniaFact]
    public void A_tab_that_is_tapped_while_a_book_slides_over_it_leaves_the_book_in_front()
    {
        _game.Host.Buttons.GetButtonById("lobby/best/a1")!.control.BringIntoView();
        _game.RunFor(0.1);
        _game.Screen.Tap("lobby/best/a1");
        // Only 0.05 seconds pass between the taps, so the book is still sliding in when the tab is
        // hit. The Tap helper would wait until it stood still.
        _game.RunFor(0.05);
        _game.Screen.Tap("navigation/settings");
        _game.RunFor(1);
        Assert.True(Preview.IsVisible);
        Assert.Contains("a1 chapter 1", _game.Screen.Texts);
        _game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        _game.RunFor(1);
        Assert.True(Lobby.IsVisible);
        // The tap on settings must not leave its tab marked, since it is the books that are shown
        // after going back.
        Assert.True(((RadioButton)_game.Host.Buttons.GetButtonById("navigation/books")!.control).IsChecked);
    }

    [AvaloniaFact]
    public void Who_goes_from_tab_to_tab_with_the_keyboard_hears_each_time_where_that_has_led()
    {
        // Settings comes twice, so that a window shown before is also announced when one returns
        // to it.
        foreach (var name in (string[])["Settings", "Rewards", "Settings", "Books"])
        {
            var tab = _game.Host.Buttons.GetButtonById($"navigation/{name.ToLowerInvariant()}")!.control;
            tab.Focus(NavigationMethod.Tab);
            _game.Screen.Press(PhysicalKey.Enter);
            _game.RunFor(1);
            // The first announced line names the place, and the focus stays on the tab, so that
            // the keyboard can go on from there.
            Assert.Equal((name, tab), (_game.Screen.Announced?.Trim().Split('\n')[0], TopLevel.GetTopLevel(tab)!.FocusManager!.GetFocusedElement()));
            Assert.Equal([tab], tab.GetVisualParent()!.GetVisualChildren().OfType<RadioButton>().Where(other => other.IsChecked == true));
        }
    }

    [AvaloniaFact]
    public void A_chapter_is_begun_anew_only_after_a_question()
    {
        _game.Listen(ResetBookCommand.OnBookResetPressed, ResetChapterCommand.OnChapterResetPressed);
        Tap("lobby/best/a1");
        // A book that was never started has nothing to restart.
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name == "preview/restart");
        Tap("topMenu/back");
        // The preview is closed first and opened again, because the button has to fit the progress
        // at the time of opening.
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!.chapterProgress.hasAlreadyStarted = true;
        Tap("lobby/best/a1");
        Tap("preview/restart");
        Tap("reset/book");
        Tap("reset/cancel");
        Tap("reset/chapter");
        // Choosing, cancelling and choosing again send nothing; only accept does, and then for the
        // chapter chosen last, not for the book that was cancelled.
        Assert.Empty(_game.Heard);
        Tap("reset/accept");
        Assert.Equal([ResetChapterCommand.OnChapterResetPressed], _game.Heard);
    }

    [AvaloniaFact]
    public void Before_the_next_chapter_is_opened_only_the_whole_book_can_begin_anew()
    {
        _game.Listen(ResetBookCommand.OnBookResetPressed, ResetChapterCommand.OnChapterResetPressed);
        // Chapter 2 has not been started, so there is no chapter to restart and the question about
        // the book comes at once, without a choice before it.
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!.chapterProgress.chapterNumber = 2;
        Tap("lobby/best/a1");
        Tap("preview/restart");
        Tap("reset/cancel");
        // With no choice to return to, cancel closes the whole window.
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name?.StartsWith("reset/", StringComparison.Ordinal) == true);
        Tap("preview/restart");
        Tap("reset/accept");
        Assert.Equal([ResetBookCommand.OnBookResetPressed], _game.Heard);
    }

    /// <summary>The button that says yes comes just where the one was that asks.</summary>
    [AvaloniaFact]
    public void A_slow_double_click_begins_nothing_anew()
    {
        _game.Listen(ResetBookCommand.OnBookResetPressed);
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!.chapterProgress.hasAlreadyStarted = true;
        Tap("lobby/best/a1");
        Tap("preview/restart");
        var ask = _game.Host.Buttons.GetButtonById("reset/book")!.control;
        _game.Screen.Tap(ask, new Vector(0, ask.Bounds.Height / 3));
        // After 0.45 seconds the accept button already stands there but must not answer yet. A
        // second later the same tap counts, which shows that it was only the haste that was
        // refused.
        _game.RunFor(0.45);
        var accept = _game.Host.Buttons.GetButtonById("reset/accept")!.control;
        _game.Screen.TapAtOnce(accept);
        Assert.Empty(_game.Heard);
        _game.RunFor(1);
        _game.Screen.TapAtOnce(accept);
        Assert.Equal([ResetBookCommand.OnBookResetPressed], _game.Heard);
    }

    [AvaloniaFact]
    public void Nothing_is_begun_anew_once_the_lobby_goes()
    {
        _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!.chapterProgress.hasAlreadyStarted = true;
        Tap("lobby/best/a1");
        Tap("preview/restart");
        _game.Screen.Tap("reset/chapter");
        // The lobby is unloaded 0.1 seconds after the tap, while the choice is just giving way to
        // the question. One step later no button of either may take a tap.
        _game.RunFor(0.1);
        _game.Facade.SendNotification(UnloadLobbyCommand.UnloadLobby);
        _game.Step();
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name.StartsWith("reset/", StringComparison.Ordinal));
    }

    /// <summary>As when the offer of a pass was put off in the moment before.</summary>
    [AvaloniaFact]
    public void No_chapter_begins_under_the_lobby_to_which_the_player_returns()
    {
        _game.Listen(LoadChapterContentsCommand.LoadBookContents);
        var ended = new StoryEndedProxy(_game.Facade);
        _game.Facade.RegisterProxy(ended);
        // While the ended story is being unloaded, a request to play is dropped. Once the proxy is
        // gone the same request goes through, and as it is heard just once, the first was not kept
        // for later.
        ended.SetStoryUnloading(true);
        _game.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = "a1" });
        Assert.Empty(_game.Heard);
        _game.Facade.RemoveProxy(StoryEndedProxy.Name);
        _game.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = "a1" });
        _game.RunFor(1);
        Assert.Equal([LoadChapterContentsCommand.LoadBookContents], _game.Heard);
    }

    [AvaloniaFact]
    public void A_book_that_is_begun_anew_is_at_its_beginning_in_the_lobby_too()
    {
        var place = _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!.chapterProgress;
        (place.chapterNumber, place.hasAlreadyStarted, place.lastOpened) = (2, true, _game.Facade.GetTimeServerProxy().GetUtcDateNow());
        // The row of current books appears only after a refresh, as the progress was changed
        // behind the lobby's back.
        _game.Facade.GetLobbyWindowMediator().RefreshRows("");
        _game.RunFor(1);
        Tap("lobby/currently_playing/a1");
        _game.Facade.SendNotification(ResetBookCommand.OnBookResetPressed);
        Tap("topMenu/back");
        var cover = _game.Host.Buttons.GetButtonById("lobby/currently_playing/a1")!.control;
        // a1 has two chapters, so back at chapter 1 the bar stands at 1 / 2 = 0.5. It must change
        // without another refresh by the test.
        Assert.Equal(0.5, cover.GetLogicalDescendants().OfType<ProgressBar>().Single().Value);
    }

    [AvaloniaFact]
    public void Leaving_the_lobby_closes_what_is_open_and_nothing_comes_back()
    {
        Tap("lobby/best/a1");
        // Held here because Lobby asks for the mediator anew each time, which may not work after
        // the unloading.
        var lobby = Lobby;
        _game.Facade.SendNotification(UnloadLobbyCommand.UnloadLobby);
        _game.RunFor(1);
        // It is enough that the window is hidden or taken out of the tree.
        Assert.False(lobby.IsVisible && lobby.Parent != null);
        Assert.False(Preview.IsVisible);
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
        Assert.DoesNotContain(_game.Log, line => line.StartsWith("Exception", StringComparison.Ordinal));
    }

    /// <summary>
    /// Scrolls the button into view, gives the layout a moment, taps, and then waits a second so
    /// that windows have finished sliding. An id without a button skips the scrolling and is left
    /// to Screen.Tap.
    /// </summary>
    private void Tap(string id)
    {
        _game.Host.Buttons.GetButtonById(id)?.control.BringIntoView();
        _game.RunFor(0.1);
        _game.Screen.Tap(id);
        _game.RunFor(1);
    }
}
