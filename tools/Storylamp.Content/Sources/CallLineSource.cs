namespace Storylamp.Content.Sources;

/// <summary>A line, the second of the recording in which it begins, and its text by language.</summary>
public sealed class CallLineSource
{
    public float at;
    public Dictionary<string, string> text = [];
}
