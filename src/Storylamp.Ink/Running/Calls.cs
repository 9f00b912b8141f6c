/*
 * Changes where the story plays by rewriting the state's flow: its position, its stack of frames
 * and its waiting threads. Go carries out the step that the interpreter hands over, after the
 * position was already moved to the next step, so doing nothing means going on. A call pushes a
 * frame that remembers the caller, and Return takes it off and restores what it remembered. When a
 * thread ends, EndThread resumes the one that waits, or stops the story by setting the position to
 * Nowhere.
 */
using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Moves the story to another place: diverts, calls and their returns, threads.</summary>
internal sealed class Calls(CompiledStory story, StoryState state)
{
    private const int MaxDepth = 10_000;

    public void Go(in Instruction step, int address)
    {
        switch (step.Op)
        {
            // The range relies on the order of the Op values: all kinds of divert and call must
            // stay between these two.
            case <= Op.FunctionInVariable when step.Op >= Op.Divert:
                // The condition is popped only if the step has one; when it is false, the story
                // goes on with the next step.
                if (step.Argument == ObjectReader.Conditional && !Calculator.Pop(state).AsBool())
                    return;
                Divert(step, address);
                break;
            case Op.ReturnFromFunction:
                Return(FrameKind.Function);
                break;
            case Op.ReturnFromTunnel:
                ReturnFromTunnel();
                break;
            case Op.StartThread:
                // The thread takes the step after this one, and the story goes on after that.
                var hasStep = story.Code[address + 1].Op != Op.RunOut;
                // EndThread resumes one step after the saved address. With the thread start at 10
                // and a divert at 11, 11 is saved and the story resumes at 12; if 11 is the end of
                // the content, 10 is saved, so that this end is still reached.
                state.Flow.Waiting = state.Fork(hasStep ? address + 1 : address);
                break;
            case Op.Done:
                EndThread();
                break;
            case Op.End:
                // Unlike Done, which keeps the choices offered so far, End withdraws them.
                state.Choices.Clear();
                state.Reset();
                break;
            default:
                RunOut();
                break;
        }
    }

    public void Call(FrameKind kind, Target target, int address)
    {
        // The frame must come before the jump, because it records the flow and the output as they
        // are at the call.
        PushFrame(kind, address);
        Jump(target, address);
    }

    /// <summary>Goes to a place and counts all that this leads into.</summary>
    public void Jump(Target target, int from)
    {
        // A missing address has the same value as Nowhere, so without this check a bad divert
        // would silently stop the story.
        Check(target);
        VisitCounter.Divert(state, story, from, target.Address);
        state.Flow.Position = target.Address;
    }

    private void Divert(in Instruction step, int address)
    {
        // The variable is read before a frame is pushed, while the caller's frame is still on top.
        var target = step.Data as Target ?? ReadTarget((Variable)step.Data!);
        if (step.Op is Op.Tunnel or Op.TunnelToVariable)
            PushFrame(FrameKind.Tunnel, address);
        else if (step.Op is Op.Function or Op.FunctionInVariable)
            PushFrame(FrameKind.Function, address);

        if (step.Data is Target)
            Jump(target, address);
        else
            JumpThroughValue(target, address);
    }

    /// <summary>Goes to a place that a value holds: this always counts that place, even from within, and nothing around it.</summary>
    private void JumpThroughValue(Target target, int from)
    {
        if (target.Container is { } container)
            state.Flow.Position = container.Entry;
        else
            Jump(target, from);
    }

    private void PushFrame(FrameKind kind, int address)
    {
        ref var flow = ref state.Flow;
        if (flow.Top.Depth == MaxDepth)
            throw new StoryException("The story calls itself without end");
        flow.Top = new Frame(flow.Top, kind, address, flow.Calculates, state.Output.Position, state.Output.Solids);
        // The called content prints even if the call stands in a calculation; the frame keeps the
        // caller's mode for Return.
        flow.Calculates = false;
    }

    private static void Check(Target target)
    {
        if (target.Address == Target.Missing)
            throw new StoryException($"The story has no part {target.Path}");
    }

    private Target ReadTarget(Variable variable)
    {
        var value = Scope.Read(state, variable);
        return value.Kind == ValueKind.Target
            ? value.Target
            : throw new StoryException($"The variable {variable.Name} holds \"{value}\", which is no place in the story");
    }

    private void ReturnFromTunnel()
    {
        // A target on the stack sends the story there instead of back behind the call. The frame
        // is removed first, so the jump happens at the caller's level; if the game made the call,
        // the target is ignored.
        var onwards = Calculator.Pop(state);
        if (Return(FrameKind.Tunnel) && onwards.Kind == ValueKind.Target)
            JumpThroughValue(onwards.Target, state.Flow.Previous);
    }

    /// <returns>Whether the story goes on where the call was made; if not, the game made it.</returns>
    private bool Return(FrameKind kind)
    {
        var frame = state.Flow.Top;
        if (frame.Kind == FrameKind.Game)
        {
            // The game's own frame stays on top; only the position says that the function is
            // finished.
            state.Flow.Position = Flow.Nowhere;
            return false;
        }
        if (frame.Kind != kind)
            throw new StoryException($"The story returns from a {kind} while it is in a {frame.Kind}");
        if (kind == FrameKind.Function)
            state.Output.TrimFunction(frame);
        ref var flow = ref state.Flow;
        flow.Top = frame.Below!;
        flow.Calculates = frame.CallerCalculates;
        // The flow now looks as if the call had been an ordinary step: a call at 40 goes on at 41,
        // with 40 as the previous step.
        flow.Position = frame.Caller + 1;
        flow.Previous = frame.Caller;
        return true;
    }

    private void RunOut()
    {
        // A function that ends without returning a value still owes one to a calculation, so an
        // empty value is pushed. Return must run first, because it restores the caller's mode that
        // is tested after it.
        if (state.Flow.Top.Kind != FrameKind.Function)
            EndThread();
        else if (Return(FrameKind.Function) && state.Flow.Calculates)
            Calculator.Push(state, default);
    }

    private void EndThread()
    {
        ref var flow = ref state.Flow;
        // While the game waits for a function, no waiting thread may resume, since it belongs to
        // the story underneath.
        if (flow.Waiting is not { } next || flow.Top.Kind == FrameKind.Game)
        {
            flow.Position = Flow.Nowhere;
            return;
        }
        flow.Top = next.Top;
        flow.Waiting = next.Below;
        flow.Calculates = false;
        flow.Position = next.Position + 1;
        flow.Previous = next.Position;
    }
}
