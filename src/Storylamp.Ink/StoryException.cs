namespace Storylamp.Ink;

/// <summary>A story that can't be read or can't go on, or a request it can't fulfil.</summary>
public sealed class StoryException : Exception
{
    public StoryException(string message, string? place = null, Exception? cause = null)
        : base(place is null ? message : $"{message} (at {place})", cause) => Place = place;

    /// <summary>The path of the content that was being played, such as "knot.stitch.3"; null if none was.</summary>
    public string? Place { get; }
}
