/*
 * Checks what a game gets when it plays a story: lines, tags, choices, variables and jumps. Whole
 * stories run through ConsolePlayer and are compared with their transcripts. The other tests take
 * lantern or a small compiled story line by line with Continue and look at its state in between.
 */
using System.Text;
using Storylamp.Ink.Player;

namespace Storylamp.Ink.Tests;

public sealed class PlayingTests
{
    /// <summary>
    /// Names holds a story for each .txt resource, so a new transcript with its .json is tested
    /// here without a change to the code.
    /// </summary>
    [Theory, MemberData(nameof(Stories.Names), MemberType = typeof(Stories))]
    public void A_story_reads_as_its_transcript_says(string name)
    {
        var (input, expected) = Stories.Transcript(name);
        // A StringWriter otherwise ends lines as the platform does, and the comparison would fail
        // on Windows.
        var output = new StringWriter { NewLine = "\n" };

        new ConsolePlayer(new StringReader(input), output).Play(Stories.Open(name));

        Assert.Equal(expected.TrimEnd(), output.ToString().TrimEnd());
    }

    [Fact]
    public void A_story_gives_its_lines_one_by_one_then_its_choices()
    {
        var story = Stories.Open("lantern");

        Assert.Equal("The lamp hisses.\n", story.Continue());
        Assert.Equal(["bg: lamp_room"], story.CurrentTags);
        // Choices appear only when the last line before them has been read, the moment CanContinue
        // turns false.
        Assert.Empty(story.CurrentChoices);
        Assert.Equal("Ada counts the oil: 3 cans.\n", story.Continue());
        Assert.False(story.CanContinue);
        Assert.Equal(["Fill the lamp", "Wait"], story.CurrentChoices.Select(choice => choice.Text));
        Assert.Equal(["slow"], story.CurrentChoices[1].Tags);
    }

    [Fact]
    public void A_byte_order_mark_before_a_story_does_not_matter()
    {
        // The mark is one character in the string but three bytes in UTF-8, so both ways of
        // loading have to skip it.
        var json = "\uFEFF" + Stories.Read("lantern.json");

        Assert.Equal("The lamp hisses.\n", Story.Load(json).Continue());
        Assert.Equal("The lamp hisses.\n", Story.Load(Encoding.UTF8.GetBytes(json)).Continue());
    }

    [Fact]
    public void A_line_changes_nothing_that_belongs_to_the_next_one()
    {
        // The assignment of 5 stands between the two lines. Whatever the player reads ahead to
        // learn that "One" is complete, x must keep its declared 1 until the second Continue.
        var story = Stories.Of(
            """ "^One","\n","ev",5,"/ev",{"VAR=":"x","re":true},"^Two","\n" """,
            """ "global decl":["ev",1,{"VAR=":"x"},"/ev","end",null] """);

        story.Continue();
        Assert.Equal(1, story.Variables["x"].AsInt());
        story.Continue();
        Assert.Equal(5, story.Variables["x"].AsInt());
    }

    [Fact]
    public void The_game_can_send_a_story_elsewhere_and_begin_it_anew()
    {
        var story = Stories.Open("lantern");
        story.Continue();

        story.ChoosePathString("night");
        Assert.Equal("A ship calls.\n", story.Continue());
        // A failed jump must not move the story: the next line still follows "A ship calls."
        Assert.Throws<StoryException>(() => story.ChoosePathString("nowhere"));
        Assert.Equal("You listen.\n", story.Continue());

        story.ResetState();
        Assert.Equal("The lamp hisses.\n", story.Continue());
    }
}
