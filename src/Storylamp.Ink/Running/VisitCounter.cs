using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Counts how often and when containers were visited.</summary>
internal static class VisitCounter
{
    public static void Enter(StoryState state, Container container)
    {
        if (container.CountsVisits)
            state.Visits[container.Slot]++;
        if (container.CountsTurns)
            state.VisitTurns[container.Slot] = state.Flow.Turn + 1;
    }

    /// <summary>Counts the containers that a divert leads into. Those that it never left are not visited again.</summary>
    /// <param name="from">The address of the step before, or <see cref="Flow.Nowhere"/>.</param>
    public static void Divert(StoryState state, CompiledStory story, int from, int to)
    {
        var container = story.OwnerOf(to);
        var sharedDepth = from == Flow.Nowhere ? -1 : Container.CommonAncestor(story.OwnerOf(from), container).Depth;
        for (; container is not null && (container.Depth > sharedDepth || container.CountsAtStartOnly); container = container.Parent)
        {
            var isAtStart = to >= container.Start && to <= container.FirstStep;
            if (container.Counts && (isAtStart || !container.CountsAtStartOnly))
                Enter(state, container);
        }
    }

    public static int Count(StoryState state, Container container)
    {
        if (!container.CountsVisits)
            throw new StoryException($"The story doesn't count the visits of {container.Path}");
        return state.Visits[container.Slot];
    }

    /// <summary>The number of turns since the last visit, or -1 if there was none.</summary>
    public static int TurnsSince(StoryState state, Container container)
    {
        if (!container.CountsTurns)
            throw new StoryException($"The story doesn't count the turns since {container.Path}");
        var turn = state.VisitTurns[container.Slot];
        return turn == 0 ? -1 : state.Flow.Turn + 1 - turn;
    }
}
