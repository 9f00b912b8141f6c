namespace Storylamp.Game.Story;

/// <summary>What the story is at; one for each chapter, and the body of every announcement.</summary>
public sealed class InkStoryStateVO
{
    public State currentState = State.Init;

    /// <summary>The command or the choices that stand now; null before the first and after the end.</summary>
    public ICmdData? currentStateData;

    public enum State
    {
        Init = -1,
        Command = 0,
        Choice = 1,
        StoryEnd = 2,
    }
}
