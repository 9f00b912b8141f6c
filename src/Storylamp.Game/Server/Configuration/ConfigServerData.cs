using Storylamp.Engine.Records;

namespace Storylamp.Game.Server;

/// <summary>What the configuration server tells a game: its servers, the time, the country.</summary>
public sealed class ConfigServerData
{
    public string bundleApiServer = "";

    /// <summary>Where the files of bundles lie, and the same in another place.</summary>
    public string bundleCloudRoot = "";
    public string bundleCloudRootAlt = "";

    public string promoApiServer = "";
    public string syncApiServer = "";
    public string broApiServer = "";
    public string testerLogServer = "";
    public string pmtApiServer = "";

    /// <summary>Seconds between two synchronisations.</summary>
    public int syncApiServerPeriodSec = 10;

    /// <summary>The server's clock when it answered, in milliseconds since 1970.</summary>
    public long timestamp;

    public ConfigServerUserMessage? messageToClient;
    public string countryCode = "";
    public int switchAltTimeoutSec = 20;

    public bool hasUserMessage => messageToClient is { message.Length: > 0, type.Length: > 0 };

    /// <summary>Whether this is an answer at all, and not some other page's JSON; the game's clock depends on it.</summary>
    public bool isUsable => timestamp > 0 && !new[]
    {
        bundleApiServer, bundleCloudRoot, promoApiServer, syncApiServer, broApiServer, pmtApiServer,
    }.Contains("");

    public string GetEndpointURL(Endpoint endpoint) => endpoint switch
    {
        Endpoint.Broadcasts => broApiServer,
        Endpoint.Bundles => bundleApiServer,
        Endpoint.Promocodes => promoApiServer,
        Endpoint.Synchronization => syncApiServer,
        Endpoint.TesterLogs => testerLogServer,
        Endpoint.Payments => pmtApiServer,
        _ => throw new ArgumentOutOfRangeException(nameof(endpoint), "Unknown endpoint"),
    };

    public override string ToString() => RecordJson.Write(this, indented: true);
}
