namespace Storylamp.Game.Server;

/// <summary>An exchange that failed for good.</summary>
public sealed class WebRequestException : Exception
{
    public WebRequestException()
    {
    }

    public WebRequestException(string message)
        : base(message)
    {
    }

    public WebRequestException(string message, Exception inner)
        : base(message, inner)
    {
    }

    /// <summary>It is no mistake in the code, so where it was noticed helps nobody who reads the log.</summary>
    public override string ToString() => $"{nameof(WebRequestException)}: {Message}";
}
