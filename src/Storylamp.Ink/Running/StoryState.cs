using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Everything that changes while a story is played.</summary>
internal sealed class StoryState(CompiledStory story)
{
    private Flow _marked;

    public Flow Flow = new()
    {
        Top = Frame.Lowest(),
        Position = story.Root.Start,
        Previous = Flow.Nowhere,
        Seed = Random.Shared.Next(100),
    };

    /// <summary>The values being calculated with.</summary>
    public RewindableList<InkValue> Stack { get; } = [];
    public RewindableList<Choice> Choices { get; } = [];
    public RewindableArray<InkValue> Globals { get; } = new(story.Globals.Length);
    public RewindableArray<int> Visits { get; } = new(story.Counted.Length);
    /// <summary>The turn of the last visit, counted from one; zero for never.</summary>
    public RewindableArray<int> VisitTurns { get; } = new(story.Counted.Length);
    public Output Output { get; } = new();

    /// <summary>The last line.</summary>
    public Line Line { get; set; } = Line.Empty;

    /// <summary>What went wrong after the last line. That line is fine, so it comes to light with the next one.</summary>
    public StoryException? Failure { get; set; }

    /// <summary>Whether the story plays on only to see what belongs to the line that it has.</summary>
    public bool IsLookingAhead { get; private set; }

    public void Mark()
    {
        IsLookingAhead = true;
        Flow.Top.Share();
        _marked = Flow;
        Stack.Mark();
        Choices.Mark();
        Globals.Mark();
        Visits.Mark();
        VisitTurns.Mark();
        Output.Mark();
    }

    /// <summary>Accepts what happened since the mark.</summary>
    public void Keep()
    {
        IsLookingAhead = false;
        Globals.Keep();
        Visits.Keep();
        VisitTurns.Keep();
    }

    /// <summary>Takes back what happened since the mark.</summary>
    public void Rewind()
    {
        IsLookingAhead = false;
        Flow = _marked;
        Stack.Rewind();
        Choices.Rewind();
        Globals.Rewind();
        Visits.Rewind();
        VisitTurns.Rewind();
        Output.Rewind();
    }

    /// <summary>Leaves all calls and threads, and stands nowhere.</summary>
    public void Reset()
    {
        Failure = null;
        Flow.Top = Frame.Lowest();
        Flow.Waiting = null;
        Flow.Calculates = false;
        Flow.Position = Flow.Previous = Flow.Nowhere;
    }

    /// <summary>The running stack of calls, to go on with later.</summary>
    public Strand Fork(int position)
    {
        Flow.Top.Share();
        return new Strand(Flow.Top, position, Flow.Previous, Flow.Waiting);
    }
}
