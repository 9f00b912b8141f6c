/*
 * Checks calls in both directions: the game evaluates a function of the story, and the story calls
 * a function that the game has bound by name. AsksForRain serves for the second kind. Its call
 * stands behind the end of the first line, so the tests can tell whether a call comes while that
 * line is read or only with the next Continue.
 */
namespace Storylamp.Ink.Tests;

public sealed class FunctionTests
{
    /// <summary>
    /// Prints "Look", then passes 2 to rain and prints the result in front of " drops".
    /// </summary>
    private const string AsksForRain = """ "^Look","\n","ev",2,{"x()":"rain","exArgs":1},"out","/ev","^ drops","\n" """;

    [Fact]
    public void The_game_can_call_a_function_while_the_story_stays_where_it_is()
    {
        var story = Stories.Open("lantern");
        story.Continue();

        Assert.True(story.HasFunction("cost"));
        Assert.Equal(12, story.EvaluateFunction("cost", 3).AsInt());
        // The evaluation may leave no trace: the current line stays, and the next Continue reads
        // on as if nothing had been called.
        Assert.Equal("The lamp hisses.\n", story.CurrentText);
        Assert.Equal("Ada counts the oil: 3 cans.\n", story.Continue());
    }

    [Theory, InlineData(false, 0), InlineData(true, 1)]
    public void A_function_of_the_game_waits_for_the_player_unless_it_is_safe(bool isSafe, int callsAfterFirstLine)
    {
        var calls = 0;
        var story = Stories.Of(AsksForRain);
        // Multiplying the counter by 0 counts the call without changing the result, 2 * 10 = 20. A
        // function marked as safe may already run while the player looks past the end of "Look".
        story.BindExternalFunction("rain", arguments => ++calls * 0 + arguments[0].AsInt() * 10, isSafe);

        Assert.Equal("Look\n", story.Continue());
        Assert.Equal(callsAfterFirstLine, calls);
        Assert.Equal("20 drops\n", story.Continue());
    }

    [Fact]
    public void A_function_that_the_game_does_not_offer_is_an_error_unless_the_story_has_its_own()
    {
        // The story's own rain takes the argument into x and returns "some". It is used because
        // the game has bound nothing under that name.
        var own = Stories.Of(AsksForRain, """ "rain":[{"temp=":"x"},"ev","^some","/ev","~ret",null] """);
        Assert.Equal(["Look", "some drops"], own.Lines());

        var none = Stories.Of(AsksForRain);
        none.Continue();
        Assert.Contains("rain", Assert.Throws<StoryException>(none.Continue).Message);
    }

    [Fact]
    public void A_function_of_the_game_can_not_play_the_story_that_called_it()
    {
        var story = Stories.Of(AsksForRain);
        story.BindExternalFunction("rain", _ => story.Continue());

        // This line ends before the call, so it succeeds; the next Continue runs the bound
        // function, whose nested Continue is the error.
        story.Continue();

        Assert.Throws<StoryException>(story.Continue);
        Assert.False(story.CanContinue);
    }
}
