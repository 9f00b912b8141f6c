namespace Storylamp.Game.Server;

/// <summary>The way from a request record to its server and back.</summary>
public interface INetworkClient
{
    /// <summary>Null only when the server answered with nothing but "null".</summary>
    /// <exception cref="NetworkException">The server refused, or did not answer.</exception>
    Task<T?> SendRequest<T>(Endpoint endpoint, string method, MultipartFormDataContent form) where T : class;

    /// <inheritdoc cref="IWebClient.GetStringAsync"/>
    Task<string> GetStringAsync(string url, bool ignoreFailure);
}
