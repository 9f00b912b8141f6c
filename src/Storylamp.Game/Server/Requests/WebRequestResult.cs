namespace Storylamp.Game.Server;

/// <summary>The outcome of one attempt.</summary>
public sealed class WebRequestResult
{
    /// <summary>The error of a request that the server left without an answer for too long.</summary>
    public const string GivenUp = "The server keeps silent";

    public WebRequestResult(IWebRequest request)
    {
        Request = request;
        error = request.error;
        isHttpError = request.isHttpError;
        isNetworkError = request.isNetworkError;
        responseCode = request.responseCode;
    }

    /// <summary>An attempt that broke off on this side; it counts as a failure of the network.</summary>
    public WebRequestResult(IWebRequest request, Exception failure)
    {
        Request = request;
        error = failure.Message;
        isNetworkError = true;
    }

    public IWebRequest Request { get; }

    public string error { get; }

    public bool isHttpError { get; }

    public bool isNetworkError { get; }

    public long responseCode { get; }

    public bool isSuccess => !isHttpError && !isNetworkError;

    public bool isAborted => error == WebRequest.Aborted;

    /// <summary>Whether another attempt may end better: the server or the network failed, not the request itself.</summary>
    public bool canBeRepeated => isHttpError ? responseCode is (>= 500 and < 600) or 408 : isNetworkError && error is not (WebRequest.Aborted or WebRequest.TooLong or GivenUp);
}
