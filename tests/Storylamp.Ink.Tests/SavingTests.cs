/*
 * Checks that a saved state brings a story back as it was, and which states a story takes or
 * refuses. SaveState gives a string that LoadState reads, mostly into another copy of the story.
 * Play walks through a story with fixed picks and notes what a game can see after each step, so
 * that two runs can be compared. The last two tests load a state into a story with the same
 * structure but other words.
 */
using System.Text.RegularExpressions;

namespace Storylamp.Ink.Tests;

public sealed class SavingTests
{
    [Theory, MemberData(nameof(Stories.Names), MemberType = typeof(Stories))]
    public void Saving_and_loading_after_every_step_changes_nothing(string name)
    {
        var picks = Stories.Transcript(name).Input.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).ToArray();

        var straight = Play(name, picks, story => story);
        // Swaps the story after each step for a fresh one that knows only the saved state, so
        // whatever the state leaves out shows up as a difference in this or a later step.
        var resumed = Play(name, picks, story =>
        {
            var other = Stories.Open(name);
            other.LoadState(story.SaveState());
            return other;
        });

        Assert.Equal(straight, resumed);
    }

    [Fact]
    public void A_loaded_state_shows_its_line_and_choices_again()
    {
        var first = Stories.Open("lantern");
        // Differs from the 3 cans the story starts with, so the line below proves that it comes
        // from the state and not from a fresh story.
        first.Variables["oil"] = 1;
        first.Lines();
        var second = Stories.Open("lantern");

        second.LoadState(first.SaveState());

        Assert.Equal("Ada counts the oil: 1 cans.\n", second.CurrentText);
        // GetText finds the line in the state alone, without a story to load it into.
        Assert.Equal(second.CurrentText, Story.GetText(first.SaveState()));
        Assert.Equal(["Fill the lamp", "Wait"], second.CurrentChoices.Select(choice => choice.Text));
    }

    /// <summary>
    /// In turn: nothing, no entries, a state of another story, one cut short by 20 characters, one
    /// with another version, and one whose position leads nowhere. The last two rely on the exact
    /// text that SaveState writes: if that changes, Replace finds nothing, the state stays valid
    /// and the test fails.
    /// </summary>
    public static TheoryData<string> UnfitStates => new(
        "",
        "{}",
        Stories.Open("tunnels").SaveState(),
        Stories.Open("lantern").SaveState()[..^20],
        Stories.Open("lantern").SaveState().Replace("\"inkState\":1", "\"inkState\":99"),
        Stories.Open("lantern").SaveState().Replace("\"position\":\"", "\"position\":\"lost."));

    [Theory, MemberData(nameof(UnfitStates))]
    public void A_state_that_does_not_fit_is_refused_and_changes_nothing(string state)
    {
        var story = Stories.Open("lantern");
        story.Continue();
        var before = story.SaveState();

        Assert.Throws<StoryException>(() => story.LoadState(state));

        // Comparing whole states shows that a refused load has not changed even a part of the
        // story.
        Assert.Equal(before, story.SaveState());
    }

    [Fact]
    public void A_state_fits_an_edition_of_the_story_in_which_a_word_was_mended()
    {
        var story = Stories.Open("lantern");
        story.Continue();
        var mended = Story.Load(Stories.Read("lantern.json").Replace("It grows dark", "It is growing dark"));

        // The mended text comes later in the story than the saved position, so it must be read
        // from the new edition.
        mended.LoadState(story.SaveState());
        mended.Continue();
        mended.Choose("Wait");

        Assert.Contains("It is growing dark. A ship calls.", mended.Lines());
    }

    [Fact]
    public void A_state_fits_a_translation_of_the_story()
    {
        var story = Stories.Open("lantern");
        story.Continue();
        // Replaces each text in the JSON by an x and the length of the match, while commands and
        // paths stay. The lookahead (?!:) spares property names, which are followed by a colon.
        var translated = Story.Load(Regex.Replace(Stories.Read("lantern.json"), "\"\\^[^\"]*\"(?!:)", text => $"\"^x{text.Length}\""));

        translated.LoadState(story.SaveState());

        // Each text of the translation now begins with x, so "Ada" can only come from the loaded
        // state, and the x after it from the translation.
        Assert.StartsWith("Adax", translated.Continue());
    }

    private static List<string> Play(string name, int[] picks, Func<Story, Story> afterStep)
    {
        var story = Stories.Open(name);
        var seen = new List<string>();
        var next = 0;
        // Lines are read first, and a pick is used only when the story waits. Picks count from 1
        // and choices from 0, so a pick of 2 takes index 1. The loop ends when there are neither
        // lines nor picks left.
        while (story.CanContinue || next < picks.Length)
        {
            if (story.CanContinue)
                story.Continue();
            else
                story.ChooseChoiceIndex(picks[next++] - 1);
            story = afterStep(story);
            seen.Add($"{story.CurrentText}{string.Join('#', story.CurrentTags)}{string.Join('/', story.CurrentChoices.Select(choice => choice.Text))}");
            seen.AddRange(story.Variables.Select(variable => variable.ToString()));
        }
        return seen;
    }
}
