using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>One level of calls, with its temporary variables.</summary>
/// <remarks>
/// Choices, threads and a line's lookahead keep whole stacks. They share the frames with the running story;
/// a shared frame is copied before one of its variables changes. Below a shared frame all are shared.
/// </remarks>
internal sealed class Frame(Frame? below, FrameKind kind, int caller, bool callerCalculates, int outputStart, int solidsBefore)
{
    /// <summary>The frame of the story itself.</summary>
    public static Frame Lowest() => new(null, FrameKind.Story, Flow.Nowhere, false, Flow.Nowhere, Flow.Nowhere);

    private (Variable Variable, InkValue Value)[] _locals = [];
    private int _count;
    private bool _isShared;

    public Frame? Below { get; private set; } = below;
    public FrameKind Kind { get; } = kind;

    /// <summary>One for the lowest frame.</summary>
    public int Depth { get; } = below is null ? 1 : below.Depth + 1;

    /// <summary>The address of the call.</summary>
    public int Caller { get; } = caller;

    /// <summary>Whether the call was made within a calculation.</summary>
    public bool CallerCalculates { get; } = callerCalculates;

    /// <summary>The position of the output when the call was made.</summary>
    public int OutputStart { get; } = outputStart;

    /// <summary>What <see cref="Output.Solids"/> was when the call was made; as long as it stays, the call has printed nothing.</summary>
    public int SolidsBefore { get; } = solidsBefore;

    public ReadOnlySpan<(Variable Variable, InkValue Value)> Locals => _locals.AsSpan(0, _count);

    public void Share()
    {
        for (var frame = this; frame is { _isShared: false }; frame = frame.Below)
            frame._isShared = true;
    }

    public Frame At(int depth)
    {
        var frame = this;
        while (frame.Depth > depth)
            frame = frame.Below!;
        return frame;
    }

    public bool TryGet(Variable variable, out InkValue value)
    {
        foreach (ref readonly var local in Locals)
        {
            if (local.Variable != variable)
                continue;
            value = local.Value;
            return true;
        }
        value = default;
        return false;
    }

    /// <summary>Sets a variable of the frame at a depth, and gives the top of the stack that has it.</summary>
    public Frame With(int depth, Variable variable, InkValue value)
    {
        var top = _isShared ? Copy() : this;
        var frame = top;
        while (frame.Depth > depth)
        {
            if (frame.Below!._isShared)
                frame.Below = frame.Below.Copy();
            frame = frame.Below;
        }
        frame.Set(variable, value);
        return top;
    }

    private void Set(Variable variable, InkValue value)
    {
        for (var i = 0; i < _count; i++)
        {
            if (_locals[i].Variable != variable)
                continue;
            _locals[i].Value = value;
            return;
        }
        if (_count == _locals.Length)
            Array.Resize(ref _locals, Math.Max(2, _count * 2));
        _locals[_count++] = (variable, value);
    }

    private Frame Copy() => new(Below, Kind, Caller, CallerCalculates, OutputStart, SolidsBefore) { _locals = [.. Locals], _count = _count };
}
