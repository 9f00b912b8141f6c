/*
 * Checks when the story's menus show and hide and what going back does in a chapter. Each test
 * starts an open chapter, sends it the notifications that taps, the ticker or the back area would
 * send, and looks at the home button or the closet. Visibility changes take time, so the game runs
 * for a while before a look at it.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public class StoryMenuTests
{
    private const string Home = "storyMenu/home";

    [AvaloniaFact]
    public void Menus_leave_the_reader_alone_in_the_sixth_second_and_offer_themselves_in_the_tenth_after_that()
    {
        using var game = OpenChapter.Start();
        // A tap with true, one at the edge, brings the menus and begins the count. They are still
        // there after 5 seconds, gone with the 6th, still gone 9 seconds later and back with the
        // 10th. The last 20 seconds show that this does not repeat.
        game.Facade.SendNotification(EmptyTapZone.OnActuallyTappedOnScreen, true);
        Pass(5);
        Assert.True(game.IsShown(Home));
        Pass(1);
        Assert.False(game.IsShown(Home));
        Pass(9);
        Assert.False(game.IsShown(Home));
        Pass(1);
        Assert.True(game.IsShown(Home));
        Pass(20);
        Assert.True(game.IsShown(Home));

        // The seconds are sent as notifications in one go, and then half a second of game time
        // lets the change be seen. Twenty seconds need no twenty seconds of play.
        void Pass(int seconds)
        {
            for (var i = 0; i < seconds; i++)
                game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
            game.RunFor(0.5);
        }
    }

    [AvaloniaFact]
    public void A_tap_on_the_story_sends_the_menus_away_and_one_at_its_edge_brings_them()
    {
        using var game = OpenChapter.Start();
        game.RunFor(0.5);
        Assert.True(game.IsShown(Home));
        Tap(isAtEdge: false);
        Assert.False(game.IsShown(Home));
        // The second tap shows that a tap on the story only hides: it does not switch the menus
        // back on.
        Tap(isAtEdge: false);
        Assert.False(game.IsShown(Home));
        Tap(isAtEdge: true);
        Assert.True(game.IsShown(Home));

        void Tap(bool isAtEdge)
        {
            game.Facade.SendNotification(EmptyTapZone.OnActuallyTappedOnScreen, isAtEdge);
            game.RunFor(0.5);
        }
    }

    [AvaloniaFact]
    public void Going_back_while_the_chapter_still_loads_does_nothing()
    {
        using var game = OpenChapter.Start();
        // Without its controller the chapter is in the state it has while loading. Back must then
        // send no wish to leave.
        game.Facade.RemoveMediator(ChapterControllerMediator.Name);
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby);
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        Assert.Empty(game.Heard);
    }

    /// <summary>
    /// At 0 seconds back comes before the closet has opened, is ignored, and the closet still ends
    /// up open. After 1 second it closes the closet. Neither may leave the chapter.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Going_back_from_the_closet_never_leaves_the_chapter_however_early(double seconds, bool isStillOpen)
    {
        using var game = OpenChapter.Start();
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby);
        // The closet has to be unlocked before its button is reported as pressed, because the test
        // needs it to open.
        game.Facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        game.Facade.SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
        game.RunFor(seconds);
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.RunFor(1);
        Assert.Equal(isStillOpen, game.Facade.GetLookClosetWindowMediator().isShown);
        Assert.Empty(game.Heard);
    }
}
