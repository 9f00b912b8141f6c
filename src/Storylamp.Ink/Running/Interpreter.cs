/*
 * Drives the story: RunLine repeats single steps until the printer reports a complete line or the
 * story has nowhere to go. Step moves the position on and hands each instruction to the part that
 * carries it out: printer, calculator, calls or choices, which all share one state. The story may
 * be played beyond a line's end to see whether the line is really finished; errors met on that
 * stretch are stored and thrown by a later RunLine.
 */
using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Plays a story step by step until it has a line.</summary>
internal sealed class Interpreter(CompiledStory story, StoryState state, ExternalFunctions externals)
{
    /// <summary>No line takes as many steps, unless it never ends.</summary>
    private const int MaxSteps = 5_000_000;

    private readonly Instruction[] _code = story.Code;
    private readonly Printer _printer = new(story, state);
    private readonly Calls _calls = new(story, state);
    private readonly ChoicePoints _choices = new(story, state);

    /// <summary>Plays the next line into the output. After an error the story stands still.</summary>
    public void RunLine()
    {
        state.Output.Clear();
        try
        {
            // The error was met while looking ahead, after a line that has since been handed out;
            // now it is due.
            if (state.Failure is { } failure)
                throw failure;
            var steps = 0;
            // An invisible choice is tried only when no step is left, and taking it sets a new
            // position.
            while (state.Flow.Position != Flow.Nowhere || _choices.TakeInvisibleDefault())
                if (StepOrExplain(++steps))
                    return;
            state.Keep();
        }
        catch
        {
            state.Keep();
            state.Flow.Position = Flow.Nowhere;
            throw;
        }
    }

    private bool StepOrExplain(int number)
    {
        // Read before the step, which moves the position, so that an error names the step that
        // caused it.
        var address = state.Flow.Position;
        try
        {
            // The count starts at 1, so 4,999,999 steps may run and the next one fails.
            return number < MaxSteps ? Step(address) : throw new StoryException("The story runs in circles");
        }
        catch (StoryException error)
        {
            var failure = error.Place is null ? new StoryException(error.Message, story.PathOf(address), error) : error;
            if (!state.IsLookingAhead)
                throw failure;
            // The line before the error is still good, so it is ended normally and the failure
            // waits for the next call.
            state.Failure = failure;
            return _printer.EndLine();
        }
    }

    /// <returns>Whether the line is complete.</returns>
    private bool Step(int address)
    {
        ref readonly var step = ref _code[address];
        ref var flow = ref state.Flow;
        var previous = flow.Previous;
        // Set before the instruction runs, so that diverts, calls and returns can overwrite it.
        flow.Position = address + 1;
        flow.Previous = address;
        switch (step.Op)
        {
            case Op.Skip or Op.Label:
                return false;
            case Op.Enter:
                // Entering a container doesn't count as a step to come from, so diverts and
                // choices that follow still see the step before it.
                flow.Previous = previous;
                VisitCounter.Enter(state, (Container)step.Data!);
                return false;
            // In a calculation text becomes a value; a newline step carries no data, hence the
            // fallback. Otherwise these steps fall through to the printer's range below, so this
            // case must stay ahead of it.
            case Op.Text or Op.BreakingText or Op.Newline when flow.Calculates:
                Calculator.Push(state, (string?)step.Data ?? "\n");
                return false;
            case Op.Value:
                if (flow.Calculates)
                    Calculator.Push(state, (InkValue)step.Data!);
                return false;
            case Op.Calculate or Op.EndCalculate:
                flow.Calculates = step.Op == Op.Calculate;
                return false;
            case >= Op.Text and <= Op.Print:
                return _printer.Run(step);
            case Op.Choice:
                // Threads that wait now are not kept with the choice; taking it leaves none
                // waiting.
                _choices.Offer(step, state.Fork(address) with { Previous = previous, Below = null });
                return false;
            case Op.ExternalFunction:
                return CallExternal(step, address);
            case >= Op.Divert and <= Op.RunOut:
                _calls.Go(step, address);
                // A return from a function can trim its output, so the printer checks after every
                // move whether a line break went with it.
                _printer.KeepIfBreakIsGone();
                return false;
            default:
                Calculator.Run(state, story, step, address);
                return false;
        }
    }

    private bool CallExternal(in Instruction step, int address)
    {
        var target = (Target)step.Data!;
        if (!externals.TryFind(target.Path, out var function))
        {
            if (target.Address == Target.Missing)
                throw new StoryException($"The game offers no function {target.Path}, and the story has none in its place");
            // The arguments stay on the stack, where the story's own function takes them.
            _calls.Call(FrameKind.Function, target, address);
            return false;
        }
        // Checked before the arguments are popped: such a function must not run until the line
        // before it was shown.
        if (state.IsLookingAhead && !function.IsSafeAhead)
            return _printer.EndLine();
        var arguments = new InkValue[step.Argument];
        // The last argument is on top, so the array is filled from its end.
        for (var i = arguments.Length - 1; i >= 0; i--)
            arguments[i] = Calculator.Pop(state);
        Calculator.Push(state, function.Call(arguments));
        return false;
    }
}
