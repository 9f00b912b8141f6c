/*
 * Plays the end of a second chapter in a headless game and checks which analytics event each way
 * of answering the rate-us panel sends. The single theory loads the panel, sets the chapter
 * number, starts listening and only then reports the end of the story. It gives stars, answers by
 * tap or key, and waits for the end-of-chapter window. Time passes only through the game's run
 * calls, so the order and length of those calls are part of what is tested.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.StoryView;

public sealed class RateUsTests
{
    /// <summary>
    /// The stars decide which buttons a row can use: 3 leads to a written review with "send" and
    /// "close", 4 to a rating that is closed, 5 to "review". With 0 no star is tapped, and closing,
    /// Escape and Space must all count as the same skip.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, "close", UIRateUsPanelMediator.AnalyticsUserSkippedInitialEvent)]
    [InlineData(0, "Escape", UIRateUsPanelMediator.AnalyticsUserSkippedInitialEvent)]
    [InlineData(0, "Space", UIRateUsPanelMediator.AnalyticsUserSkippedInitialEvent)]
    [InlineData(3, "close", UIRateUsPanelMediator.AnalyticsUserSkippedCustomReviewEvent)]
    [InlineData(3, "send", UIRateUsPanelMediator.AnalyticsUserSentCustomReviewEvent)]
    [InlineData(4, "close", UIRateUsPanelMediator.AnalyticsUserSkippedRatingEvent)]
    [InlineData(5, "review", UIRateUsPanelMediator.AnalyticsUserWentToRatingEvent)]
    public void After_a_second_chapter_the_player_is_asked_once_and_the_end_follows(int stars, string answer, string expected)
    {
        using var game = OpenChapter.Start();
        // The panel is loaded inactive, so it is there when the story ends but cannot be seen
        // before that.
        game.Run(() => game.Facade.LoadAndRegisterWindowIfNotPresent<UIRateUsPanel>(
            "UIRateUsPanel", UIRateUsPanelMediator.Name, game.Host.Canvas.uiRoot, isActive: false));
        game.Facade.GetCurrentChapterManifestProxy().manifest.chapterNumber = 2;
        game.Listen(
            UIRateUsPanelMediator.AnalyticsUserSkippedInitialEvent, UIRateUsPanelMediator.AnalyticsUserSkippedCustomReviewEvent,
            UIRateUsPanelMediator.AnalyticsUserSentCustomReviewEvent, UIRateUsPanelMediator.AnalyticsUserSkippedRatingEvent,
            UIRateUsPanelMediator.AnalyticsUserWentToRatingEvent);
        game.Facade.SendNotification(ParseNextCmdAndContinueCommand.StoryEnded);
        game.RunFor(1);
        Assert.False(game.IsShown("rate_us/close"), "the story's last line is still sinking in");
        game.RunFor(2);
        Assert.False(game.IsShown("endOfChapter/collect"));
        // Already false while the panel still waits for its answer, so the question is used up by
        // being shown and not by being answered.
        Assert.False(game.Facade.GetPlayerPlaythroughProgressProxy().ShouldShowRateUsWindowAfterChapter(2));

        if (stars > 0)
            game.Screen.Tap($"rate_us/star{stars}");
        game.RunFor(1);
        if (answer == "Escape")
        {
            game.Screen.Press(PhysicalKey.Escape);
        }
        else if (answer == "Space")
        {
            // The first one shows the ring on the way out.
            game.Screen.Press(PhysicalKey.Space);
            Assert.True(game.IsShown("rate_us/close"));
            game.RunFor(1);
            game.Screen.Press(PhysicalKey.Space);
        }
        else
        {
            // An impatient player taps twice.
            game.Screen.Tap("rate_us/" + answer);
            // The second tap must not send a second event. The last assertion compares the whole
            // list of what was heard, so a repeated event fails the row just as a wrong one does.
            game.Screen.Tap("rate_us/" + answer);
        }
        game.RunUntil(() => game.IsShown("endOfChapter/collect"));
        Assert.Equal([expected], game.Heard);
    }
}
