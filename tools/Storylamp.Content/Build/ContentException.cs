using System.Xml;

namespace Storylamp.Content.Build;

/// <summary>A problem after which a piece of content cannot be made at all.</summary>
/// <param name="line">From 1; 0 when the whole file is meant.</param>
public sealed class ContentException(string file, int line, string message) : Exception(message)
{
    public string File { get; } = file;

    public int Line { get; } = line;

    /// <summary>A problem at the first line of the file that holds the text.</summary>
    public static ContentException At(string file, string text, string message) => new(file, LineOf(file, text), message);

    /// <summary>A drawing that no program could read.</summary>
    public static ContentException NotWellFormed(string drawing, XmlException exception) =>
        new(drawing, exception.LineNumber, $"the drawing is not well-formed: {exception.Message}");

    /// <summary>Does a piece of work with a file, which is named when something goes wrong that nobody has foreseen.</summary>
    public static T Naming<T>(string file, Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception exception) when (exception is not (ContentException or FileNotFoundException or AggregateException))
        {
            throw new ContentException(file, 0, $"this cannot be built: {exception.Message} ({exception.GetType().Name})");
        }
    }

    public static int LineOf(string file, string text) =>
        Array.FindIndex(System.IO.File.ReadAllLines(file), line => line.Contains(text)) + 1;
}
