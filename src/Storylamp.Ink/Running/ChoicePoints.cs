/*
 * Turns choice steps into entries of the state's choices and later continues from one of them.
 * Offer pops the values that the content calculated for a choice and stores it with a strand, the
 * saved stack to return to. Take drops all offers, restores that stack and jumps to the choice's
 * target. TakeInvisibleDefault does the same without the player once the story has stopped.
 */
using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Offers choices and goes on with the one that was taken.</summary>
internal sealed class ChoicePoints(CompiledStory story, StoryState state)
{
    private const int MaxChoices = 1000;

    private readonly Calls _calls = new(story, state);

    /// <param name="strand">What to go on with when the choice is taken.</param>
    public void Offer(in Instruction step, Strand strand)
    {
        var flags = (ChoiceFlags)step.Argument;
        var target = (Target)step.Data!;
        var tags = new List<string>();
        // The pops run against the order of pushing: condition, choice-only text, start text. They
        // all happen before the choice may be refused, so no leftovers stay on the stack.
        var isOffered = !flags.HasFlag(ChoiceFlags.HasCondition) || Calculator.Pop(state).AsBool();
        var ownText = flags.HasFlag(ChoiceFlags.HasChoiceOnlyText) ? PopText(tags) : "";
        var text = (flags.HasFlag(ChoiceFlags.HasStartText) ? PopText(tags) : "") + ownText;
        if (!isOffered || (flags.HasFlag(ChoiceFlags.OnceOnly) && WasTaken(target)))
            return;
        if (state.Choices.Count == MaxChoices)
            throw new StoryException("The story offers choices without end");
        state.Choices.Add(new Choice(text.Trim(' ', '\t'), tags, target, strand, flags.HasFlag(ChoiceFlags.InvisibleDefault)));
    }

    public void Take(Choice choice)
    {
        ref var flow = ref state.Flow;
        state.Choices.Clear();
        flow.Top = choice.Strand.Top;
        flow.Waiting = null;
        flow.Calculates = false;
        // The jump counts visits as coming from the step before the choice, not from where the
        // story stopped since.
        _calls.Jump(choice.Target, choice.Strand.Previous);
    }

    /// <summary>Goes on with an invisible choice if the story has stopped and offers no other.</summary>
    public bool TakeInvisibleDefault()
    {
        if (state.Choices.Count == 0 || state.Flow.Top.Kind == FrameKind.Game || state.Choices.Exists(choice => !choice.IsInvisible))
            return false;
        Take(state.Choices[0]);
        return true;
    }

    private string PopText(List<string> tags)
    {
        var text = Calculator.Pop(state).ToString();
        // Tags lie below their text. Inserting at the front restores their order: with a, b and
        // the text pushed, b is popped first and a is put before it.
        while (state.Stack is [.., { Kind: ValueKind.Tag } tag])
        {
            tags.Insert(0, tag.ToString());
            state.Stack.RemoveAt(state.Stack.Count - 1);
        }
        return text;
    }

    /// <summary>
    /// Where the target has no container that counts visits, the choice counts as not taken and is
    /// offered again.
    /// </summary>
    private bool WasTaken(Target target) => target.Container is { CountsVisits: true } container && state.Visits[container.Slot] > 0;
}
