namespace Storylamp.Game.Server;

/// <summary>The game's connection to its servers, and the first thing that a game registers of all that uses them.</summary>
public sealed class NetworkClientWrapper : Proxy, INetworkClient
{
    private readonly IWebClient _webRequestClient;
    private ConfigServerData? _configServerData;

    /// <param name="factory">The network; the real one if none is given.</param>
    public NetworkClientWrapper(IFacade facade, INetworkConfiguration configuration, IWebRequestFactory? factory = null)
        : base(nameof(NetworkClientWrapper), facade)
    {
        this.configuration = configuration;
        Patience = new ServerPatience(facade.host.Loop);
        factory ??= new WebRequestFactory(facade.host.Loop);
        var delays = new ExponentialRequestDelayManager(facade.host.Loop, facade.host.Random);
        var internet = new InternetCheck(factory, ConfigServerUtils.GetPingUrls(configuration));
        _webRequestClient = new WebRequestClient(facade, factory, delays, internet, Patience, Troubles);
        bundleClient = new WebRequestClient(facade, factory, delays, internet, Patience, Troubles);
    }

    public INetworkConfiguration configuration { get; }

    public ServerPatience Patience { get; }

    public ServerTroubles Troubles { get; } = new();

    /// <summary>Downloads bundles; it counts the failures of the two content hosts.</summary>
    public IWebClient bundleClient { get; }

    public async Task<T?> SendRequest<T>(Endpoint endpoint, string method, MultipartFormDataContent form) where T : class
    {
        _configServerData ??= await facade.GetConfigServerDataProxy().GetServerData();
        var url = _configServerData.GetEndpointURL(endpoint) + "/" + method;
        var result = await _webRequestClient.PostFormDataAndReturnAsResult<T>(url, form);
        if (result.error != null)
            throw new NetworkException(result.error);
        Troubles.End();
        return result.successResult;
    }

    public Task<string> GetStringAsync(string url, bool ignoreFailure) => _webRequestClient.GetStringAsync(url, ignoreFailure);
}
