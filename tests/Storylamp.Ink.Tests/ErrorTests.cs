/*
 * Checks that a bad story ends in a StoryException and in no other kind of failure. The faults are
 * of three sorts: ones met while playing, JSON that is no story, and a real story damaged at
 * random. A fault met while playing must let the line before it through, name its place and leave
 * the story unable to go on.
 */
using System.Text;

namespace Storylamp.Ink.Tests;

public sealed class ErrorTests
{
    /// <summary>
    /// The place is a path of container and index. The content is container 0, where "^Fine" is 0
    /// and the newline 1, so a fault starts at 0.2; in the fourth case "ev", the text and the
    /// number take 2 to 4, and the minus fails at 0.5.
    /// </summary>
    [Theory]
    [InlineData(""" {"->":"nowhere"} """, "0.2")]
    [InlineData(""" {"->":"circle"} """, "circle.0")]
    [InlineData(""" {"f()":"deeper"} """, "deeper.0")]
    [InlineData(""" "ev","^text",1,"-","/ev" """, "0.5")]
    [InlineData(""" "ev",1,0,"/","/ev" """, "0.5")]
    [InlineData(""" "ev","out","/ev" """, "0.3")]
    [InlineData(""" "~ret" """, "0.2")]
    public void A_fault_in_a_story_is_an_error_with_its_place_after_the_lines_before_it(string fault, string place)
    {
        // The knot circle diverts to itself and deeper calls itself, so neither would end unless
        // the player gave up on it.
        var story = Stories.Of($""" "^Fine","\n",{fault} """, """ "circle":[{"->":"circle"},null],"deeper":[{"f()":"deeper"},null] """);

        Assert.Equal("Fine\n", story.Continue());
        Assert.Equal(place, Assert.Throws<StoryException>(story.Continue).Place);
        Assert.False(story.CanContinue);
    }

    /// <summary>
    /// In turn: no JSON at all, an array instead of an object, no root, a version that is not
    /// accepted, and an unknown command.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("{\"inkVersion\":21}")]
    [InlineData("{\"inkVersion\":3,\"root\":[null]}")]
    [InlineData("{\"inkVersion\":21,\"root\":[\"unheard of\",null]}")]
    public void What_is_no_story_is_an_error(string json) => Assert.Throws<StoryException>(() => Story.Load(json));

    [Fact]
    public void A_damaged_story_plays_on_or_ends_in_an_error()
    {
        // The fixed seed repeats the same damage and the same choices on the next run, so a
        // failure can be reproduced. An exception of another type gets past the catch and fails
        // the test.
        var random = new Random(5);
        var whole = Encoding.UTF8.GetBytes(Stories.Read("threads.json"));
        for (var i = 0; i < 2000; i++)
        {
            var damaged = Damage(whole, random);
            try
            {
                PlayAtRandom(Story.Load(damaged), random);
            }
            catch (StoryException)
            {
                // This is how it should end.
            }
        }
    }

    /// <summary>Copies a few elements over others, so that most results are still well-formed.</summary>
    private static byte[] Damage(byte[] json, Random random)
    {
        var text = Encoding.UTF8.GetString(json).Split(',');
        // Next(3) gives 0 to 2 and the loop runs down to 0, so one to three pieces are copied.
        // Pieces are cut at commas, also inside texts, and may carry brackets with them.
        for (var i = random.Next(3); i >= 0; i--)
            text[random.Next(text.Length)] = text[random.Next(text.Length)];
        return Encoding.UTF8.GetBytes(string.Join(',', text));
    }

    private static void PlayAtRandom(Story story, Random random)
    {
        // The limit of twenty steps ends stories that the damage has turned into a loop. A story
        // with neither lines nor choices just idles through the rest.
        for (var step = 0; step < 20; step++)
        {
            if (story.CanContinue)
                story.Continue();
            else if (story.CurrentChoices.Count > 0)
                story.ChooseChoiceIndex(random.Next(story.CurrentChoices.Count));
        }
    }
}
