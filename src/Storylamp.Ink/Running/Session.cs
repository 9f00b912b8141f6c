using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>One playing of a story from a state on: all that the game can ask of it.</summary>
internal sealed class Session(CompiledStory story, StoryState state, ExternalFunctions externals)
{
    private readonly Interpreter _interpreter = new(story, state, externals);
    private readonly Calls _calls = new(story, state);

    public StoryState State => state;

    public bool IsPlaying { get; private set; }

    /// <summary>A state at the beginning, with the variables as the story declares them.</summary>
    public static Session Start(CompiledStory story, ExternalFunctions externals)
    {
        var session = new Session(story, new StoryState(story), externals);
        var state = session.State;
        if (story.Declarations is { } declarations)
        {
            state.Flow.Position = declarations.Start;
            session.Play(session._interpreter.RunLine);
        }
        state.Reset();
        state.Flow.Position = story.Root.Start;
        return session;
    }

    public void Continue()
    {
        if (state.Flow.Position == Flow.Nowhere)
            throw new StoryException("The story can't go on without a choice");
        Play(_interpreter.RunLine);
        state.Line = Line.Of(state.Output);
    }

    public void Choose(Choice choice)
    {
        state.Flow.Turn++;
        Play(() => _calls.Take(choice));
    }

    public void GoTo(string path, InkValue[] arguments)
    {
        var target = story.FindTarget(path) ?? throw new StoryException($"The story has no part {path}");
        state.Choices.Clear();
        state.Stack.Clear();
        state.Reset();
        state.Stack.AddRange(arguments);
        state.Flow.Turn++;
        _calls.Jump(target, Flow.Nowhere);
    }

    /// <summary>Runs a function of the story apart from where the story stands.</summary>
    public InkValue Evaluate(Container function, InkValue[] arguments, out string text)
    {
        var flow = state.Flow;
        var choices = state.Choices.ToArray();
        var height = state.Stack.Count;
        state.Flow.Top = new Frame(flow.Top, FrameKind.Game, Flow.Nowhere, false, Flow.Nowhere, Flow.Nowhere);
        state.Flow.Position = function.Start;
        state.Flow.Calculates = false;
        state.Stack.AddRange(arguments);
        text = "";
        try
        {
            while (state.Flow.Position != Flow.Nowhere)
            {
                Play(_interpreter.RunLine);
                text += Line.Of(state.Output).Text;
            }
            return state.Stack.Count > height ? state.Stack[^1] : default;
        }
        finally
        {
            state.Stack.RemoveRange(height, Math.Max(state.Stack.Count - height, 0));
            state.Choices.Clear();
            state.Choices.AddRange(choices);
            state.Flow = flow with { Seed = state.Flow.Seed, LastRandom = state.Flow.LastRandom };
        }
    }

    /// <summary>After an error the story stands still, with what it had, until it is sent elsewhere.</summary>
    private void Play(Action action)
    {
        if (IsPlaying)
            throw new StoryException("The story is being played already");
        IsPlaying = true;
        try
        {
            action();
        }
        catch
        {
            state.Keep();
            state.Flow.Position = Flow.Nowhere;
            throw;
        }
        finally
        {
            IsPlaying = false;
        }
    }
}
