/*
 * Plays the end of a chapter on an open story: the reward is paid and shown, may be doubled by a
 * video, is collected, and then the next chapter or an exclusive book is offered. Most tests begin
 * with End, which pays and opens the screen, and go on with taps, keys or the back notification.
 * The player starts with 100 diamonds, so 102 means the reward was paid once and 104 that it was
 * doubled. Long waits of 6 seconds let the flight of the reward finish, while short ones act in
 * the midst of it.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Gallery;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.StoryView;

public class EndOfChapterTests
{
    /// <summary>
    /// The reward of 2 is already in the 102. Only a watched video adds the same again, and in the
    /// other cases the collect button stays, so that the reward can still be accepted.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(VideoAdResult.REWARDED, 2, 104)]
    [InlineData(VideoAdResult.SKIPPED, 2, 102)]
    [InlineData(VideoAdResult.ERROR, 2, 102)]
    public void A_video_doubles_the_reward_once_it_was_watched(VideoAdResult result, int reward, int expected)
    {
        using var game = OpenChapter.Start();
        game.Run(() => MessageWindows.LoadPanel(game.Facade));
        game.Facade.Replace(new DecidedVideo(result, game.Facade));
        End(game, reward);
        game.Screen.Tap("endOfChapter/double");
        game.RunFor(1);
        Assert.Equal(expected, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Equal(result != VideoAdResult.REWARDED, game.IsShown("endOfChapter/collect"));
    }

    [AvaloniaFact]
    public void A_video_that_ends_after_the_story_was_left_still_doubles_the_reward()
    {
        using var game = OpenChapter.Start();
        // The story is unloaded from within the video, so the doubling must not depend on the
        // screen that asked for it.
        game.Facade.Replace(new DecidedVideo(VideoAdResult.REWARDED, game.Facade, () => game.Facade.SendNotification(UnloadStoryCommand.UnloadStory)));
        End(game, 2);
        game.Screen.Tap("endOfChapter/double");
        game.RunFor(2);
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_that_the_book_has_ended_and_what_that_earns()
    {
        using var game = OpenChapter.Start();
        game.Facade.Replace(new DecidedVideo(VideoAdResult.REWARDED, game.Facade));
        // The book counts as ended when it is fully released, completed, and has no chapter beyond
        // the one just read.
        var book = game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("ml1")!;
        (book.bookManifest.isFullyReleased, book.chapterProgress.hasCompleted) = (true, true);
        book.bookManifest.availableChapters = book.chapterProgress.chapterNumber;
        End(game, 2);
        game.Screen.Press(PhysicalKey.Tab);
        game.RunFor(0.5);
        // Heading, description and amount are read out as one text, each on its own line.
        Assert.Equal($"{"#story_the_end".ToLocalized(game.Facade)}\n{"#book_end_reward_description".ToLocalized(game.Facade)}\n2 diamonds", game.Screen.Announced);
    }

    /// <summary>Who reads a chapter again was paid for it before.</summary>
    [AvaloniaTheory]
    [InlineData(2)]
    [InlineData(0)]
    public void After_the_reward_the_next_chapter_is_offered(int reward)
    {
        using var game = OpenChapter.Start();
        var topMenu = game.Facade.GetTopMenuPanelMediator();
        // Hidden beforehand, so that the tickets seen at the end must have been brought back by
        // the offer of the next chapter.
        topMenu.SetTicketsActive(false);
        End(game, reward);
        // Without a reward no amount is shown, but the same button still leads on to the next
        // chapter.
        Assert.Equal(reward > 0, game.Screen.Texts.Contains($"{reward}"));
        game.Screen.Tap("endOfChapter/collect");
        game.RunFor(6);
        Assert.True(game.IsShown("endOfChapter/play"));
        Assert.True(topMenu.panel.GetVisualDescendants().Single(part => part.Name == "TicketsPlace").IsVisible);
    }

    [AvaloniaFact]
    public void The_next_chapter_has_no_price_any_more_while_the_golden_pass_is_offered_before_it()
    {
        using var game = OpenChapter.Start();
        game.Run(() => PreparedEconomy.AddShop(game.Facade));
        game.Run(() => game.Facade.LoadWindow("GoldenPass/UIGoldenPassOfferPopup", UIGoldenPassOfferPopupMediator.Name));
        // A bought premium choice and a gold pass in the offer state, with an end date that can't
        // pass, set the scene for the pass to be offered before the chapter.
        game.Facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumChoice("choice");
        game.Facade.GetBookPassesStorageProxy().AddPass(
            new BookPassStorageVO { type = BookPassStorageVO.Type.Gold, state = BookPassStorageVO.State.Offer, endDate = DateTime.MaxValue });
        game.Facade.GetGoldenPassProxy().proxyData.goldenPassSkuLongBook = $"{StoreProducts.ApplicationId}.23_99_dollars";
        End(game, 2);
        var book = game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("ml1")!;
        // The manifest and the progress get the same chapter number, and they get it before
        // collecting, which is when the next chapter is prepared.
        book.chapterManifest!.chapterNumber = book.chapterProgress.chapterNumber = 2;
        game.Screen.Tap("endOfChapter/collect");
        game.RunFor(6);
        var play = game.Host.Buttons.GetButtonById("endOfChapter/play")!.control;
        // The price must be there first, or its absence after the tap would prove nothing.
        Assert.NotNull(Price.Of(play));
        game.Screen.Tap("endOfChapter/play");
        game.RunFor(1);
        Assert.True(game.IsShown("gold_pass/later"));
        Assert.Null(Price.Of(play));
    }

    [AvaloniaFact]
    public void Who_taps_while_the_reward_flies_need_not_wait_for_the_next_chapter()
    {
        using var game = OpenChapter.Start();
        End(game, 2);
        game.Screen.Tap("endOfChapter/collect");
        // A tap beside the buttons cuts the flight short: half a second is enough here, where
        // other tests wait 6.
        game.Screen.Tap(new Point(540, 800));
        game.RunFor(0.5);
        Assert.True(game.IsShown("endOfChapter/play"));
    }

    [AvaloniaFact]
    public void Who_leaves_the_preview_that_follows_before_it_is_there_has_left_the_chapter()
    {
        using var game = OpenChapter.Start();
        End(game, 2);
        game.Screen.Tap("endOfChapter/collect");
        game.RunFor(6);
        // Reports the preview as hidden although it was never opened. Afterwards no closable
        // window may be left on the stack.
        game.Facade.SendNotification(UIWindowMediator.OnFullScreenUIWindowHidden, new Preview(game.Facade));
        game.RunFor(1);
        Assert.False(game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }

    [AvaloniaTheory]
    [InlineData(true, "The End")]
    [InlineData(false, "To be continued")]
    public void Only_a_finished_book_has_an_end(bool isFinished, string expected)
    {
        using var game = OpenChapter.Start();
        var chapter = game.Facade.GetCurrentChapterManifestProxy().manifest;
        // In both cases this is the last available chapter and it has been completed, so the full
        // release alone decides between the two headings.
        var book = game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId())!;
        (book.bookManifest.isFullyReleased, book.bookManifest.availableChapters) = (isFinished, chapter.chapterNumber);
        (book.chapterProgress.chapterNumber, book.chapterProgress.hasCompleted) = (chapter.chapterNumber, true);
        End(game, 2);
        Assert.Contains(expected, game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Enter_collects_the_reward_and_then_leaves_for_the_books_but_does_not_begin_the_next_chapter()
    {
        using var game = OpenChapter.Start();
        game.Facade.RegisterProxy(new StoryEndedProxy(game.Facade));
        End(game, 2);
        game.RunFor(0.5);
        // The first press must not collect yet, as the button is still shown after it. The second
        // one does.
        game.Screen.Press(PhysicalKey.Enter);
        Assert.True(game.IsShown("endOfChapter/collect"));
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(6);
        // Listening for both outcomes makes a wrongly begun chapter show up in the list as well.
        // The press right after the offer appears does nothing, and only the one 1.5 seconds later
        // leaves for the books.
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby, TryPlayingBookCommand.Name);
        game.Screen.Press(PhysicalKey.Enter);
        Assert.Empty(game.Heard);
        game.RunFor(1.5);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(1);
        Assert.Equal([EndChapterCommand.UnloadStoryAndGoToLobby], game.Heard);
    }

    [AvaloniaFact]
    public void Who_only_reads_on_can_still_have_the_reward_doubled()
    {
        using var game = OpenChapter.Start();
        game.Screen.Press(PhysicalKey.Space);
        // Opens the screen directly, without the second that End waits, so that the presses fall
        // on it just as it appears. None of the five may collect, or the chance to double would be
        // lost.
        game.Facade.GetEndChapterScreen().Show(game.Facade.GetCurrentChapterManifestProxy().manifest, 100, 102);
        for (var i = 0; i < 5; i++)
            game.Screen.Press(PhysicalKey.Space);
        Assert.True(game.IsShown("endOfChapter/collect"));
    }

    [AvaloniaFact]
    public void Going_back_before_collecting_loses_nothing_and_leaves_the_chapter()
    {
        using var game = OpenChapter.Start();
        game.Facade.RegisterProxy(new StoryEndedProxy(game.Facade));
        End(game, 2);
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby);
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.RunFor(0.1);
        Assert.Equal([EndChapterCommand.UnloadStoryAndGoToLobby], game.Heard);
        // The reward was paid before the screen opened, so leaving without collecting keeps the
        // 102.
        Assert.Equal(102, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    [AvaloniaFact]
    public void Going_back_while_the_reward_flies_only_takes_the_flight_away()
    {
        using var game = OpenChapter.Start();
        End(game, 2);
        game.Screen.Tap("endOfChapter/collect");
        game.RunFor(0.5);
        // During the flight, going back acts like a tap to hurry: the next chapter is offered, and
        // the balance stays at 102 because the flight itself pays nothing.
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.RunFor(1);
        Assert.True(game.IsShown("endOfChapter/play"));
        Assert.Equal(102, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    /// <summary>
    /// Closing keeps the 102 diamonds and goes on to the next chapter. Buying takes 40 of them,
    /// which leaves 62, and leaves the story.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("close", 102, false)]
    [InlineData("buy", 62, true)]
    public void After_some_chapters_an_exclusive_book_is_offered_first_and_only_once(string answer, int diamonds, bool leaves)
    {
        using var game = OpenChapter.Start();
        // The window is loaded inactive in advance, so that the end of the chapter finds it ready
        // to be shown.
        game.Run(() => game.Facade.LoadAndRegisterWindowIfNotPresent<UIExclusiveCollectionPopup>(
            "UIExclusiveCollectionPopup", UIExclusiveCollectionPopupMediator.Name, game.Host.Canvas.uiRoot, isActive: false));
        game.Facade.RegisterProxy(new StoryEndedProxy(game.Facade));
        var chapter = game.Facade.GetCurrentChapterManifestProxy().manifest;
        End(game, 2, chapterNumber: 5);
        game.Screen.Tap("endOfChapter/collect");
        game.RunFor(6);
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby);
        game.Screen.Tap("exclusive_offer/" + answer);
        game.RunFor(1);
        Assert.Equal(diamonds, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Equal(leaves, game.Heard.Count > 0);
        Assert.Equal(!leaves, game.IsShown("endOfChapter/play"));
        // Whichever answer was given, the same chapter must have no exclusive book to offer any
        // more.
        Assert.False(game.Facade.GetLoadedLobbyBooksProxy().TryGetExclusivePopupAfterChapter(chapter, out _));
    }

    /// <summary>Pays the reward and opens the screen, as the end of the story does.</summary>
    private static void End(TestGame game, int reward, int? chapterNumber = null)
    {
        var chapter = game.Facade.GetCurrentChapterManifestProxy().manifest;
        // Changes the manifest of the open story itself, so later steps of the test see the new
        // number too. Null keeps the number it has.
        chapter.chapterNumber = chapterNumber ?? chapter.chapterNumber;
        var wallet = game.Facade.GetPlayerMonetaryDataProxy();
        var before = wallet.totalDiamonds;
        // Paying comes before showing, and the screen is given both totals, the one before the
        // reward and the one after it.
        wallet.AddDiamonds(reward, "end_chapter", default);
        game.Facade.GetEndChapterScreen().Show(chapter, before, before + reward);
        game.RunFor(1);
    }

    /// <summary>
    /// Goes by the name of the real preview but has no window to take away, so Close calls its
    /// continuation at once.
    /// </summary>
    private sealed class Preview(IFacade facade) : UIWindowMediator(PlayBookPreviewWindowMediator.Name, facade)
    {
        public override void Close(Action? onComplete = null) => onComplete?.Invoke();
    }
}
