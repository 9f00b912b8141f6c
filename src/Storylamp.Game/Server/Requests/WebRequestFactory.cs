using Storylamp.Engine.Loop;

namespace Storylamp.Game.Server;

public sealed class WebRequestFactory(FrameLoop loop) : IWebRequestFactory
{
    // The servers are the game's own, mostly on this very machine, so no proxy is looked for.
    private static readonly HttpMessageInvoker Http = new(new SocketsHttpHandler { UseProxy = false, UseCookies = false });

    public IWebRequest CreateSimpleWebRequest(string url) => Create(HttpMethod.Get, url);

    public IWebRequest CreateHeadWebRequest(string url) => Create(HttpMethod.Head, url);

    public IWebRequest CreateWebRequestWithFormData(string requestUrl, MultipartFormDataContent content) =>
        Create(HttpMethod.Post, requestUrl, content.ToHttpContent());

    private WebRequest Create(HttpMethod method, string url, HttpContent? content = null) =>
        new(loop, Http, new HttpRequestMessage(method, url) { Content = content });
}
