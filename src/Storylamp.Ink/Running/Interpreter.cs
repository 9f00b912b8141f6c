using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Plays a story step by step until it has a line.</summary>
/// <remarks>
/// After a line break the story plays on, since glue or the end of a function may still take the break back. When
/// the next text comes instead, everything since the break is rewound, to happen again with the next line.
/// </remarks>
internal sealed class Interpreter(CompiledStory story, StoryState state, ExternalFunctions externals)
{
    /// <summary>No line takes as many steps, unless it never ends.</summary>
    private const int MaxSteps = 5_000_000;

    private readonly Instruction[] _code = story.Code;
    private readonly Calls _calls = new(story, state);

    /// <summary>Plays the next line into the output.</summary>
    public void RunLine()
    {
        state.Output.Clear();
        for (var steps = 0; state.Flow.Position != Flow.Nowhere || _calls.TakeInvisibleDefault(); steps++)
        {
            var address = state.Flow.Position;
            try
            {
                if (steps == MaxSteps)
                    throw new StoryException("The story runs in circles");
                if (Step(address))
                    return;
            }
            catch (StoryException) when (state.IsLookingAhead)
            {
                // The line before is fine. What is wrong comes to light with the next one.
                state.Rewind();
                return;
            }
            catch (StoryException error) when (error.Place is null)
            {
                throw new StoryException(error.Message, story.PathOf(address), error);
            }
        }
        state.Keep();
    }

    /// <returns>Whether the line is complete.</returns>
    private bool Step(int address)
    {
        ref readonly var step = ref _code[address];
        ref var flow = ref state.Flow;
        var previous = flow.Previous;
        flow.Position = address + 1;
        flow.Previous = address;
        switch (step.Op)
        {
            case Op.Skip or Op.Label:
                return false;
            case Op.Enter:
                flow.Previous = previous;
                VisitCounter.Enter(state, (Container)step.Data!);
                return false;
            case Op.Text when !flow.Calculates:
                return Print((string)step.Data!, (PieceKind)step.Argument);
            case Op.Newline when !flow.Calculates:
                return BreakLine();
            case Op.BreakingText when !flow.Calculates:
                return PrintAny((string)step.Data!);
            case Op.Text or Op.BreakingText or Op.Newline:
                Calculator.Push(state, (string?)step.Data ?? "\n");
                return false;
            case Op.Value:
                if (flow.Calculates)
                    Calculator.Push(state, (InkValue)step.Data!);
                return false;
            case Op.Print:
                return Calculator.Pop(state) is { Kind: not ValueKind.None } value && PrintAny(value.ToString());
            case Op.Glue:
                state.Output.Glue();
                KeepIfBreakIsGone();
                return false;
            case Op.Tag:
                return AddMark(PieceKind.Tag, (string)step.Data!);
            case Op.TagStart:
                if (IsNextLine)
                    return Rewind();
                state.Output.StartTag();
                return false;
            case Op.TagEnd when state.Output.OpenTexts > 0:
                Calculator.Push(state, InkValue.OfTag(state.Output.EndTag()));
                return false;
            case Op.TagEnd:
                return AddMark(PieceKind.TagEnd);
            case Op.Calculate or Op.EndCalculate:
                flow.Calculates = step.Op == Op.Calculate;
                return false;
            case Op.TextStart:
                flow.Calculates = false;
                state.Output.StartText();
                return false;
            case Op.TextEnd:
                flow.Calculates = true;
                Calculator.Push(state, state.Output.EndText());
                return IsNextLine && state.Output.EndsInTag && Rewind();
            case Op.Choice:
                flow.Previous = previous;
                _calls.OfferChoice(step, address);
                flow.Previous = address;
                return false;
            case Op.ExternalFunction:
                return CallExternal(step, address);
            case >= Op.Divert and <= Op.End or Op.RunOut:
                _calls.Go(step, address);
                KeepIfBreakIsGone();
                return false;
            default:
                Calculator.Run(state, story, step, address);
                return false;
        }
    }

    private bool Print(string text, PieceKind kind)
    {
        if (kind == PieceKind.Solid && IsNextLine)
            return Rewind();
        state.Output.Add(kind, text, Function?.OutputStart ?? Flow.Nowhere);
        return false;
    }

    /// <summary>Prints a text that may begin or end with line breaks.</summary>
    private bool PrintAny(string text)
    {
        var hasBroken = false;
        foreach (var (kind, part) in Pieces.Split(text))
        {
            if (kind == PieceKind.Newline)
            {
                state.Output.AddNewline(Function);
                hasBroken = true;
            }
            else if (Print(part, kind))
                return true;
        }
        return hasBroken && LookAhead();
    }

    private bool BreakLine()
    {
        state.Output.AddNewline(Function);
        return LookAhead();
    }

    private Frame? Function => state.Flow.Top.Kind == FrameKind.Function ? state.Flow.Top : null;

    private bool IsNextLine => state.IsLookingAhead && state.Output.OpenTexts == 0;

    /// <summary>After a line break: sees whether it is the end of the line, at once if text follows.</summary>
    private bool LookAhead()
    {
        if (state.IsLookingAhead || state.Output.OpenTexts > 0 || !state.Output.EndsInNewline || state.Output.IsInTag)
            return false;
        ref readonly var next = ref _code[state.Flow.Position];
        if (next.Op == Op.Text && next.Argument == (int)PieceKind.Solid && !state.Flow.Calculates)
            return true;
        state.Mark();
        return false;
    }

    private bool Rewind()
    {
        state.Rewind();
        return true;
    }

    private void KeepIfBreakIsGone()
    {
        if (IsNextLine && !state.Output.EndsInNewline)
            state.Keep();
    }

    private bool AddMark(PieceKind kind, string text = "")
    {
        if (IsNextLine)
            return Rewind();
        state.Output.Add(kind, text);
        return false;
    }

    private bool CallExternal(in Instruction step, int address)
    {
        var target = (Target)step.Data!;
        if (!externals.TryFind(target.Path, out var function))
        {
            if (target.Address == Target.Missing)
                throw new StoryException($"The game offers no function {target.Path}, and the story has none in its place");
            _calls.Call(FrameKind.Function, target, address);
            return false;
        }
        if (state.IsLookingAhead && !function.IsSafeAhead)
            return Rewind();
        var arguments = new InkValue[step.Argument];
        for (var i = arguments.Length - 1; i >= 0; i--)
            arguments[i] = Calculator.Pop(state);
        Calculator.Push(state, function.Call(arguments));
        return false;
    }
}
