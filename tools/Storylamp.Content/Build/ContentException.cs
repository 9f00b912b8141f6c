namespace Storylamp.Content.Build;

/// <summary>A problem after which a piece of content cannot be made at all.</summary>
public sealed class ContentException(string file, int line, string message) : Exception(message)
{
    public string File { get; } = file;

    public int Line { get; } = line;
}
