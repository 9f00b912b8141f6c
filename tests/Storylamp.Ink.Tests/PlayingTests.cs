namespace Storylamp.Ink.Tests;

public sealed class PlayingTests
{
    [Fact]
    public void A_story_gives_its_lines_one_by_one_then_its_choices()
    {
        var story = Stories.Open("lantern");

        Assert.Equal("The lamp hisses.\n", story.Continue());
        Assert.Equal(["bg: lamp_room"], story.CurrentTags);
        Assert.Empty(story.CurrentChoices);
        Assert.Equal("Ada counts the oil: 3 cans.\n", story.Continue());
        Assert.False(story.CanContinue);
        Assert.Equal(["Fill the lamp", "Wait"], story.CurrentChoices.Select(choice => choice.Text));
        Assert.Equal(["slow"], story.CurrentChoices[1].Tags);
    }

    [Fact]
    public void What_was_done_decides_how_the_story_goes_on()
    {
        var story = Stories.Open("lantern");
        story.Lines();
        story.Choose("Wait");
        Assert.Equal(["Wait", "It grows dark. A ship calls.", "You listen.", "The lamp hisses.", "Ada counts the oil: 3 cans."], story.Lines());
        story.Choose("Fill the lamp");
        story.Lines();
        story.Choose("Fill the lamp");

        Assert.Equal(["The flame stands up. Only the wind calls.", "You listen.", "Ada is calm, trust 0.75."], story.Lines());
        Assert.Empty(story.CurrentChoices);
    }
}
