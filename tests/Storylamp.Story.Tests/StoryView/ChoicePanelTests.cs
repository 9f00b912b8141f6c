/*
 * Checks when the answers under a spoken line appear, where they stand, and which of them is taken
 * by a tap, by a key or by the timer. A test says a line, offers answers and runs the game;
 * whatever is taken arrives as the ChoiceSelected notification, which is counted or unpacked.
 * Where time matters, the choice timer is prepared before the answers are offered, and counts only
 * while they can be answered. The waits are chosen to lie clearly before or after the moment in
 * question, so changes to writing speed or delays can upset them.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public class ChoicePanelTests
{
    [AvaloniaFact]
    public void Choices_come_when_the_line_is_written_and_are_taken_once()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "Catch!");
        stage.Offer("Yes", "No");
        Assert.DoesNotContain("Yes", stage.Game.Screen.Texts);
        stage.Game.RunFor(3);
        stage.Game.Screen.Tap("story/choice2");
        stage.Game.RunFor(0.3);
        // The second tap falls on another answer after one was already taken, and must not send a
        // second notification. Only making the choices clickable again opens them for one more.
        stage.Game.Screen.Tap("story/choice1");
        Assert.Single(stage.Game.Heard, StoryChoicePanel.ChoiceSelected);
        stage.Story.SetChoicesClickable(true);
        stage.Game.RunFor(0.3);
        stage.Game.Screen.Tap("story/choice1");
        Assert.Equal(2, stage.Game.Heard.Count(name => name == StoryChoicePanel.ChoiceSelected));
    }

    [AvaloniaTheory]
    [InlineData("Elias")]
    [InlineData("Player")]
    [InlineData("Narrator")]
    public void Answers_come_under_the_words_between_the_same_edges_and_move_nothing(string speaker)
    {
        using var stage = new StoryStage();
        stage.Say(speaker, "A question that takes a while to be written, and longer to be answered.");
        stage.Offer("Yes", "No");
        stage.Game.RunFor(1);
        // The place of the words is noted before any answer is visible, so the same check after
        // three more seconds shows that the answers pushed nothing aside.
        var words = Place(Shown<SpeechPanel>().Single());
        Assert.Empty(Shown<ButtonController>());
        stage.Game.RunFor(3);
        Assert.Equal(words, Place(Shown<SpeechPanel>().Single()));
        var answers = Shown<ButtonController>().Select(Place).ToList();
        Assert.All(answers, answer => Assert.Equal((words.Left, words.Right), (answer.Left, answer.Right)));
        Assert.Equal(StoryChoicePanel.Gap, answers[0].Top - words.Bottom, 1);
        Assert.Equal(StoryChoicePanel.Gap, answers[1].Top - answers[0].Bottom, 1);

        // The logical tree also holds parts that are hidden or faded out, so these are filtered
        // away. Effective visibility takes the parents into account, but the opacity is the part's
        // own.
        IEnumerable<T> Shown<T>() where T : Control =>
            stage.Story.uiStory.GetLogicalDescendants().OfType<T>().Where(part => part is { IsEffectivelyVisible: true, Opacity: > 0 });

        // Bounds are relative to the parent, so only the size is used and carried over to the
        // canvas. That makes parts with different parents comparable.
        Rect Place(Control part) => new Rect(part.Bounds.Size).TransformToAABB(part.TransformToVisual(stage.Game.Host.Canvas)!.Value);
    }

    [AvaloniaFact]
    public void The_answer_that_was_taken_goes_softly_also_where_the_next_line_asks_again()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "Tea?");
        stage.Offer("Yes", "No");
        stage.Game.RunFor(3);
        var taken = stage.Story.uiStory.GetLogicalDescendants().OfType<ButtonController>().First();
        stage.Story.HideChoicesPanel(0);
        stage.Say("Elias", "With milk, or as it comes out of the pot?");
        stage.Offer("Please", "Never");
        // The same button may be given the next line's answer. The loop therefore stops when it is
        // hidden or no longer linked to Yes, and keeps the last opacity it had with the old
        // answer, which has to be close to 0.
        var opacity = taken.Opacity;
        for (; taken is { IsEffectivelyVisible: true, linkedChoice.answer: "Yes" }; stage.Game.Step())
            opacity = taken.Opacity;
        Assert.Equal(0, opacity, 0.1);
    }

    /// <summary>Who taps in haste to read on has not seen at once what comes under the finger, but does not tap for ever in vain.</summary>
    [AvaloniaFact]
    public void Quick_taps_take_an_answer_only_when_it_has_been_seen_for_a_while()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "Tea?");
        stage.Offer("Yes", "No");
        var answer = stage.Story.uiStory.GetLogicalDescendants().OfType<ButtonController>().First();
        var seen = 0.0;
        // Sixty taps with 0.15 seconds between them give up after about 9 seconds, so an answer
        // that can't be taken fails the test instead of hanging it.
        for (var taps = 0; taps < 60 && !stage.Game.Heard.Contains(StoryChoicePanel.ChoiceSelected); taps++)
        {
            stage.Game.Screen.TapAtOnce(answer);
            stage.Game.RunFor(0.15);
            // Only time in which the answer is visible counts, not the time the line takes to be
            // written.
            if (answer.IsEffectivelyVisible)
                seen += 0.15;
        }
        Assert.Contains(StoryChoicePanel.ChoiceSelected, stage.Game.Heard);
        // The lower limit protects a reader who taps on without looking, the upper one makes sure
        // that steady tapping gets through in the end.
        Assert.InRange(seen, 0.8, 2);
    }

    /// <summary>
    /// The default index counts from 1, so 2 means Two. Both 0 and 5 lie outside the three answers
    /// and fall back to the first.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(2, "Two")]
    [InlineData(0, "One")]
    [InlineData(5, "One")]
    public void When_the_time_is_up_the_default_choice_is_taken(int defaultIndex, string expected)
    {
        using var stage = new StoryStage();
        InkChoiceVO? taken = null;
        new NotificationObserver(stage.Game.Facade, [StoryChoicePanel.ChoiceSelected]).onNotificationReceived +=
            notification => taken = (InkChoiceVO)notification.body!;
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(2, defaultIndex);
        stage.Offer("One", "Two", "Three");
        // The timer is set to 2 seconds, yet nothing may be taken at 2.2. By 2.6 the default must
        // have been.
        stage.Game.RunFor(2.2);
        Assert.Null(taken);
        stage.Game.RunFor(0.4);
        Assert.Equal(expected, taken?.answer);
    }

    /// <summary>
    /// The default points at the answer that costs 12. The timer passes it over for the one that
    /// costs nothing, and where the other costs 5 as well, it takes none at all.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, "Free")]
    [InlineData(5, null)]
    public void Time_that_runs_out_buys_nothing(int costOfSecond, string? expected)
    {
        using var stage = new StoryStage();
        InkChoiceVO? taken = null;
        new NotificationObserver(stage.Game.Facade, [StoryChoicePanel.ChoiceSelected]).onNotificationReceived +=
            notification => taken = (InkChoiceVO)notification.body!;
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(2, 1);
        stage.Offer([
            new InkChoiceVO { id = "a", answer = "Dear", cost = 12, choiceIndex = 0 },
            new InkChoiceVO { id = "b", answer = "Free", cost = costOfSecond, choiceIndex = 1 },
        ]);
        stage.Game.RunFor(5);
        Assert.Equal(expected, taken?.answer);
    }

    /// <summary>Who reads on with that key has not looked yet, but does not press it for ever in vain.</summary>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void Who_presses_one_key_on_and_on_sees_the_ring_on_a_free_answer_before_that_is_taken(PhysicalKey key)
    {
        using var game = OpenChapter.Start();
        var taken = new List<string>();
        new NotificationObserver(game.Facade, [StoryChoicePanel.ChoiceSelected]).onNotificationReceived +=
            notification => taken.Add(((InkChoiceVO)notification.body!).answer);
        // The key is already in use for reading on when the answers come, which is the case that
        // needs the delay.
        game.Screen.Press(key);
        game.Facade.GetStoryScreen().SetPendingChoices(
        [
            new InkChoiceVO { id = "dear", answer = "Dear", choiceIndex = 0, priceTier = 1, cost = 12 },
            new InkChoiceVO { id = "free", answer = "Free", choiceIndex = 1 },
        ]);
        var presses = 0;
        // Presses until an answer has the focus ring. The limit inside ends the loop if it never
        // comes, and the check after it demands at least 4 presses, so that the ring does not
        // appear under a hasty finger.
        for (; Ringed() == null; presses++)
        {
            Assert.InRange(presses, 0, 15);
            game.Screen.Press(key);
        }
        Assert.InRange(presses, 4, 15);
        Assert.Equal("story/choice2", Ringed());
        Assert.Empty(taken);
        // Two presses, but one entry in the list: the first takes the ringed answer, and the
        // second must not take it again.
        game.Screen.Press(key);
        game.Screen.Press(key);
        Assert.Equal(["Free"], taken);

        // Gives null as long as no button shows keyboard focus, and that is what keeps the loop
        // above going.
        string? Ringed() => game.Screen.TappableButtons.FirstOrDefault(button => button.Button.Classes.Contains(":focus-visible")).Name;
    }

    [AvaloniaFact]
    public void A_choice_that_was_taken_stops_the_time()
    {
        using var stage = new StoryStage();
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(2, 1);
        stage.Offer("One", "Two");
        stage.Game.RunFor(1);
        // The timer is interrupted and the panel hidden with 1 second left. The 5 seconds that
        // follow would be plenty for the default to be taken if the time still ran.
        stage.Game.Facade.GetChoiceTimer().InterruptTimer();
        stage.Story.HideChoicesPanel(0);
        stage.Game.RunFor(5);
        Assert.Empty(stage.Game.Heard);
        Assert.DoesNotContain("One", stage.Game.Screen.Texts);
    }

    [AvaloniaFact]
    public void The_time_stands_still_while_the_player_is_at_the_closet()
    {
        using var stage = new StoryStage();
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(2, 1);
        stage.Offer("A", "B");
        stage.Game.RunFor(1);
        // The presence of this proxy is what halts the timer. With 1 of 2 seconds used, 5 more
        // must change nothing, and once it is removed, 2 seconds are enough for the rest.
        stage.Game.Facade.RegisterProxy(new UserClosetIsOpenedMetaProxy(stage.Game.Facade));
        stage.Game.RunFor(5);
        Assert.DoesNotContain(StoryChoicePanel.ChoiceSelected, stage.Game.Heard);
        stage.Game.Facade.RemoveProxy(UserClosetIsOpenedMetaProxy.Name);
        stage.Game.RunFor(2);
        Assert.Contains(StoryChoicePanel.ChoiceSelected, stage.Game.Heard);
    }

    [AvaloniaFact]
    public void The_time_stands_still_while_the_window_is_minimised()
    {
        using var stage = new StoryStage();
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(2, 1);
        stage.Offer("A", "B");
        stage.Game.RunFor(1);
        // Same sums as with the closet: 1 second is used, 5 pass while minimised, and the last one
        // runs only when the window is back.
        stage.Game.Screen.SetState(WindowState.Minimized);
        stage.Game.RunFor(5);
        Assert.DoesNotContain(StoryChoicePanel.ChoiceSelected, stage.Game.Heard);
        stage.Game.Screen.SetState(WindowState.Normal);
        stage.Game.RunFor(2);
        Assert.Contains(StoryChoicePanel.ChoiceSelected, stage.Game.Heard);
    }
}
