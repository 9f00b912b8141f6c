namespace Storylamp.Game.Content;

/// <summary>A line of a recorded call, and the second in which it begins.</summary>
public sealed class CallLine
{
    public float at;
    public string text = "";
}
