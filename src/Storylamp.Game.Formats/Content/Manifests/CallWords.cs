namespace Storylamp.Game.Content;

/// <summary>What is said in a recorded call, to be read along.</summary>
public sealed class CallWords
{
    /// <summary>Whether the recording speaks another language than these words.</summary>
    public bool isTranslated;

    public CallLine[] lines = [];

    /// <summary>What is being said at a moment of the recording, or was said last.</summary>
    public string At(double seconds) => lines.LastOrDefault(line => line.at <= seconds)?.text ?? "";
}
