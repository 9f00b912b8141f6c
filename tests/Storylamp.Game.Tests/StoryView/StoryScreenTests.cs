/*
 * Lets characters speak on a StoryStage and checks when they move, what is logged and which taps
 * carry the story on. The tests rely on one notification, TypingOrMotionEnded, to tell that a line
 * is over.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Game.StoryView;
using TextWriter = Storylamp.Game.StoryView.TextWriter;

namespace Storylamp.Game.Tests.StoryView;

public class StoryScreenTests
{
    [AvaloniaFact]
    public void Who_speaks_again_on_the_same_side_stays_and_who_changes_sides_comes_in_anew()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "One.");
        Assert.True(stage.DoesAnybodyMove(2));
        stage.Say("Elias", "Two.");
        Assert.False(stage.DoesAnybodyMove(2));
        // The same speaker with isInverted set stands on the other side, so the entrance is played
        // anew.
        stage.Say("Elias", "Three.", isInverted: true);
        Assert.True(stage.DoesAnybodyMove(2));
        stage.Say("Mira", "Four.");
        Assert.True(stage.DoesAnybodyMove(2));
        // Four lines, four endings: one each, whether or not the speaker had to come in.
        Assert.Equal(4, stage.Game.Heard.Count(name => name == TextWriter.TypingOrMotionEnded));
        Assert.Contains("Four.", stage.Game.Screen.Texts);
        Assert.DoesNotContain("Three.", stage.Game.Screen.Texts);
    }

    [AvaloniaFact]
    public void A_line_of_somebody_unknown_is_logged_and_lets_the_story_go_on()
    {
        using var stage = new StoryStage();
        stage.Say("Nobody", "Boo.");
        // The end is reported even though nobody can speak the line; without it the story would
        // wait forever.
        Assert.Equal([TextWriter.TypingOrMotionEnded], stage.Game.Heard);
        Assert.Contains(stage.Game.Log, line => line.Contains("Can't find character with name Nobody"));
    }

    /// <summary>
    /// The offsets run up and down from the middle of the tap zone. The limit lies between 700 and
    /// 900 on either side.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(-900, false)]
    [InlineData(-700, true)]
    [InlineData(700, true)]
    [InlineData(900, false)]
    public void A_tap_lets_the_story_go_on_except_in_the_outer_tenths(double fromMiddle, bool goesOn)
    {
        using var stage = new StoryStage();
        var zone = stage.Story.uiStory.GetVisualDescendants().OfType<EmptyTapZone>().Single();
        stage.Game.Screen.Tap(zone, new Vector(0, fromMiddle));
        Assert.Equal(goesOn ? 1 : 0, stage.Game.Heard.Count);
    }
}
