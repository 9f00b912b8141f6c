namespace Storylamp.Game.Server;

/// <summary>
/// One HTTP request and, once <see cref="isDone"/>, what became of it. Its state changes on the main thread only.
/// </summary>
public interface IWebRequest : IDisposable
{
    string url { get; }

    /// <summary>Seconds until the whole request counts as failed.</summary>
    int timeout { get; set; }

    bool isDone { get; }

    /// <summary>From 0, when nothing has arrived yet, to 1.</summary>
    float downloadProgress { get; }

    /// <summary>How much of the answer's content has arrived.</summary>
    int downloadedBytes { get; }

    /// <summary>The HTTP status; 0 when no answer came.</summary>
    long responseCode { get; }

    /// <summary>An answer came, with a status of 400 or more.</summary>
    bool isHttpError { get; }

    /// <summary>No usable answer came: no connection, too late, or aborted.</summary>
    bool isNetworkError { get; }

    /// <summary>What went wrong, or the empty text.</summary>
    string error { get; }

    byte[] data { get; }

    /// <summary>Ends when the request is done, and never fails.</summary>
    Task SendWebRequest();

    /// <summary>Gives the request up; its error is then <see cref="WebRequest.Aborted"/>.</summary>
    void Abort();
}
