using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Carries out the instructions that print, and finds out where a line ends.</summary>
/// <remarks>
/// After a line break the story plays on, since glue or the end of a function may still take the break back. When
/// the next text comes instead, everything since the break is rewound, to happen again with the next line.
/// </remarks>
internal sealed class Printer(CompiledStory story, StoryState state)
{
    private readonly Instruction[] _code = story.Code;
    private readonly Output _output = state.Output;

    /// <returns>Whether the line is complete.</returns>
    public bool Run(in Instruction step)
    {
        switch (step.Op)
        {
            case Op.Text:
                return Print((string)step.Data!, (PieceKind)step.Argument);
            case Op.BreakingText:
                return Print((string)step.Data!);
            case Op.Newline:
                _output.AddNewline(Function);
                return LookAhead();
            case Op.Print:
                return Calculator.Pop(state) is { Kind: not ValueKind.None } value && Print(value.ToString());
            case Op.Glue:
                _output.Glue();
                KeepIfBreakIsGone();
                return false;
            case Op.TextStart:
                state.Flow.Calculates = false;
                _output.StartText();
                return false;
            case Op.TextEnd:
                state.Flow.Calculates = true;
                Calculator.Push(state, _output.EndText());
                return IsNextLine && _output.EndsInTag && EndLine();
            case Op.TagEnd when _output.OpenTexts > 0:
                Calculator.Push(state, InkValue.OfTag(_output.EndTag()));
                return false;
            default:
                return PrintTag(step);
        }
    }

    /// <summary>Goes back to the line break: what came after it belongs to the next line.</summary>
    public bool EndLine()
    {
        state.Rewind();
        return true;
    }

    public void KeepIfBreakIsGone()
    {
        if (IsNextLine && !_output.EndsInNewline)
            state.Keep();
    }

    private bool IsNextLine => state.IsLookingAhead && _output.OpenTexts == 0;

    private Frame? Function => state.Flow.Top.Kind == FrameKind.Function ? state.Flow.Top : null;

    private bool PrintTag(in Instruction step)
    {
        if (IsNextLine)
            return EndLine();
        if (step.Op == Op.TagStart)
            _output.StartTag();
        else if (step.Op == Op.TagEnd)
            _output.Add(PieceKind.TagEnd, "");
        else
            _output.Add(PieceKind.Tag, (string)step.Data!);
        return false;
    }

    private bool Print(string text, PieceKind kind)
    {
        if (kind == PieceKind.Solid && IsNextLine)
            return EndLine();
        _output.Add(kind, text, Function?.OutputStart ?? Flow.Nowhere);
        return false;
    }

    private bool Print(string text)
    {
        if (!Pieces.HasOuterBreaks(text))
            return Print(text, Pieces.KindOf(text));
        foreach (var (kind, part) in Pieces.Split(text))
        {
            if (kind == PieceKind.Newline)
                _output.AddNewline(Function);
            else if (Print(part, kind))
                return true;
        }
        return LookAhead();
    }

    /// <summary>After a line break: sees whether it is the end of the line, at once if text follows.</summary>
    private bool LookAhead()
    {
        if (state.IsLookingAhead || _output.OpenTexts > 0 || !_output.EndsInNewline || _output.IsInTag)
            return false;
        ref readonly var next = ref _code[state.Flow.Position];
        if (next.Op == Op.Text && next.Argument == (int)PieceKind.Solid && !state.Flow.Calculates)
            return true;
        state.Mark();
        return false;
    }
}
