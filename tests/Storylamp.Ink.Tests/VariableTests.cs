/*
 * Checks the variables of the lantern story as the game sees them: their order and kinds, and when
 * observers hear of a change. Since xUnit creates an instance for each test, every test starts
 * with a new story and an empty _seen, where Note writes down each call as name=value.
 */
namespace Storylamp.Ink.Tests;

public sealed class VariableTests
{
    private readonly Story _story = Stories.Open("lantern");
    private readonly List<string> _seen = [];

    [Fact]
    public void Variables_stand_in_the_order_of_their_declarations_with_their_kinds()
    {
        Assert.Equal(["Mood", "oil", "keeper", "trust"], _story.Variables.Names);
        Assert.Equal([ValueKind.List, ValueKind.Int, ValueKind.Text, ValueKind.Float], _story.Variables.Select(entry => entry.Value.Kind));
        Assert.Equal("uneasy", _story.Variables["Mood"].ToString());
        Assert.False(_story.Variables.Contains("storm"));
        // Setting a name that the story does not declare throws instead of adding a variable.
        Assert.Throws<StoryException>(() => _story.Variables["storm"] = 1);
    }

    [Fact]
    public void An_observer_hears_at_once_of_what_the_game_changes_and_nothing_of_what_stays()
    {
        _story.Variables.Observe("oil", Note);

        _story.Variables["oil"] = 7;
        // The value is already 7, so this is no change and the observer stays silent; keeper below
        // changes but is not observed.
        _story.Variables["oil"] = 7;
        _story.Variables["keeper"] = "Ben";

        Assert.Equal(["oil=7"], _seen);
    }

    [Fact]
    public void An_observer_hears_once_after_a_step_of_each_variable_that_the_story_changed()
    {
        _story.Variables.ObserveAll(Note);
        _story.Lines();
        _story.Choose("Wait");
        _story.Continue();
        // Neither the choice nor the first line after it has changed a variable; the step that
        // follows reports Mood and trust, once each.
        Assert.Empty(_seen);

        _story.Continue();
        Assert.Equal(["Mood=afraid", "trust=0.75"], _seen);

        // Delegates made from the same method and instance are equal, so Note can be passed again
        // here without keeping the one given to ObserveAll.
        _story.Variables.StopObserving(Note);
        _story.Variables["oil"] = 0;
        Assert.Equal(2, _seen.Count);
    }

    private void Note(string name, InkValue value) => _seen.Add($"{name}={value}");
}
