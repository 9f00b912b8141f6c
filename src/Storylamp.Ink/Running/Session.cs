/*
 * Drives the interpreter on one story state. Start runs the declarations and puts the position at
 * the root; from there Continue plays a line at a time, while Choose and GoTo move the story
 * elsewhere. Evaluate runs a function on the same state and then puts back the flow, choices and
 * failure. Play guards against a step within a step, but the other methods don't check this
 * themselves, so their caller has to go through it.
 */
using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>One playing of a story from a state on: all that the game can ask of it.</summary>
internal sealed class Session(CompiledStory story, StoryState state, ExternalFunctions externals)
{
    private readonly Interpreter _interpreter = new(story, state, externals);
    private readonly LineBuilder _text = new();
    private bool _isPlaying;

    public StoryState State => state;

    /// <summary>A state at the beginning, with the variables as the story declares them.</summary>
    public static Session Start(CompiledStory story, ExternalFunctions externals)
    {
        var session = new Session(story, new StoryState(story), externals);
        var state = session.State;
        if (story.Declarations is { } declarations)
        {
            // The declarations are run like content, before the state is reset and set to the
            // root.
            state.Flow.Position = declarations.Start;
            session._interpreter.RunLine();
        }
        state.Reset();
        state.Flow.Position = story.Root.Start;
        return session;
    }

    /// <summary>Fails if the story is in the middle of a step: when one of the game's functions is asked by it.</summary>
    public void CheckIsIdle()
    {
        if (_isPlaying)
            throw new StoryException("The story is in the middle of a step");
    }

    public void Play(Action step)
    {
        // Stands outside the try, so that a nested call that fails here doesn't clear the flag of
        // the step still running.
        CheckIsIdle();
        _isPlaying = true;
        try
        {
            step();
        }
        finally
        {
            _isPlaying = false;
        }
    }

    public void Continue()
    {
        if (state.Flow.Position == Flow.Nowhere)
            throw new StoryException("The story can't go on without a choice");
        try
        {
            _interpreter.RunLine();
        }
        finally
        {
            // Also runs when the interpreter throws, so the line holds what was printed up to
            // then.
            state.Line = Line.Of(state.Output, _text);
        }
    }

    public void Choose(Choice choice)
    {
        state.Flow.Turn++;
        new ChoicePoints(story, state).Take(choice);
    }

    public void GoTo(string path, InkValue[] arguments)
    {
        // The target is looked up before anything is cleared: an unknown path leaves the state as
        // it was.
        var target = story.FindTarget(path) ?? throw new StoryException($"The story has no part {path}");
        state.Choices.Clear();
        state.Stack.Clear();
        state.Reset();
        // Only after the stack is cleared, so that the arguments are all that lies on it at the
        // jump.
        state.Stack.AddRange(arguments);
        state.Flow.Turn++;
        new Calls(story, state).Jump(target, Flow.Nowhere);
    }

    /// <summary>Runs a function of the story apart from where the story stands.</summary>
    public InkValue Evaluate(Container function, InkValue[] arguments, out string text)
    {
        // What the function may disturb is remembered here. Globals aren't, so a change that the
        // function makes to them stays.
        var flow = state.Flow;
        var choices = state.Choices.ToArray();
        var height = state.Stack.Count;
        var failure = state.Failure;
        state.Failure = null;
        state.Flow.Top = new Frame(flow.Top, FrameKind.Game, Flow.Nowhere, false, Flow.Nowhere, Flow.Nowhere);
        state.Flow.Position = function.Start;
        state.Flow.Calculates = false;
        state.Stack.AddRange(arguments);
        text = "";
        try
        {
            // One run yields one line, so a function that prints several needs several runs; their
            // texts are joined without a separator.
            while (state.Flow.Position != Flow.Nowhere)
            {
                _interpreter.RunLine();
                text += Line.Of(state.Output, _text).Text;
            }
            // Only a value above the old height comes from this call. If there is none, the result
            // is a value of no kind.
            return state.Stack.Count > height ? state.Stack[^1] : default;
        }
        finally
        {
            state.Stack.RemoveRange(height, Math.Max(state.Stack.Count - height, 0));
            state.Choices.Clear();
            state.Choices.AddRange(choices);
            state.Failure = failure;
            // Seed and LastRandom are carried over, so the story doesn't draw the function's
            // random numbers again.
            state.Flow = flow with { Seed = state.Flow.Seed, LastRandom = state.Flow.LastRandom };
        }
    }
}
