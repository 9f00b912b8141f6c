namespace Storylamp.Game.Server;

/// <summary>Makes the requests of a client; a test may put its own network here.</summary>
public interface IWebRequestFactory
{
    IWebRequest CreateSimpleWebRequest(string url);

    /// <summary>Asks only whether the address answers.</summary>
    IWebRequest CreateHeadWebRequest(string url);

    IWebRequest CreateWebRequestWithFormData(string requestUrl, MultipartFormDataContent content);
}
