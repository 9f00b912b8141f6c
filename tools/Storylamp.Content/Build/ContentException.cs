namespace Storylamp.Content.Build;

/// <summary>A problem after which a piece of content cannot be made at all.</summary>
/// <param name="line">From 1; 0 when the whole file is meant.</param>
public sealed class ContentException(string file, int line, string message) : Exception(message)
{
    public string File { get; } = file;

    public int Line { get; } = line;

    /// <summary>A problem at the first line of the file that holds the text.</summary>
    public static ContentException At(string file, string text, string message) => new(file, LineOf(file, text), message);

    public static int LineOf(string file, string text) =>
        Array.FindIndex(System.IO.File.ReadAllLines(file), line => line.Contains(text)) + 1;
}
