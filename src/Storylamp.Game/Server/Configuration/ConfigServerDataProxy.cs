namespace Storylamp.Game.Server;

/// <summary>Holds the configuration record of this run, and loads it when it is first needed.</summary>
public sealed class ConfigServerDataProxy(
    IFacade facade, INetworkConfiguration networkConfiguration, bool isCode = false, string environment = "PROD")
    : Proxy(Name, facade)
{
    public const string Name = "ConfigServerDataProxy";

    /// <summary>The type of a server message that keeps the game from starting.</summary>
    public const string TypeError = "error";

    /// <summary>So long a player who can go on without the servers waits for them. The search goes on meanwhile.</summary>
    private const double SecondsToAnswer = 4;

    private Task? _configUpdateTask;
    private double _waitStart;

    public bool isInitialized => data != null;

    /// <summary>
    /// Whether the game can go on without the servers, as it can wherever it was played before. Whatever needs them fails soon
    /// then, instead of keeping the player waiting, and succeeds as soon as they are found.
    /// </summary>
    public bool canGoWithout
    {
        get;
        set => (field, _waitStart) = (value, facade.host.Loop.RealtimeSinceStartup);
    }

    /// <summary>Seconds between two synchronisations; the usual ones while the record is unknown.</summary>
    public int syncPeriod => ((ConfigServerData?)data ?? new ConfigServerData()).syncApiServerPeriodSec;

    /// <summary>How long the game had run when the record came, in whole milliseconds like the record's time.</summary>
    public TimeSpan loadedSinceStartup { get; private set; }

    /// <summary>Loads the record anew; all who ask meanwhile share the load. On failure the old record stays.</summary>
    public Task UpdateConfigData()
    {
        if (_configUpdateTask is not { IsCompleted: false })
            (_waitStart, _configUpdateTask) = (facade.host.Loop.RealtimeSinceStartup, Load());
        return _configUpdateTask;
    }

    public async Task<ConfigServerData> GetServerData()
    {
        if (data == null)
            await Search();
        return (ConfigServerData)data!;
    }

    /// <summary>The text for everybody who starts the game, if there is one.</summary>
    public string? messageToClient => ((ConfigServerData?)data)?.messageToClient?.message;

    /// <summary>The player's country; empty while the record is unknown.</summary>
    public string GetCountryCode() => ((ConfigServerData?)data)?.countryCode ?? "";

    private async Task Search()
    {
        var search = UpdateConfigData();
        // The game's own server may take its time to start.
        if (canGoWithout && !networkConfiguration.isBuiltIn && facade.GetNetworkClientWrapper().Patience.IsLimited)
        {
            var loop = facade.host.Loop;
            await Task.WhenAny(search, loop.Until(() => loop.RealtimeSinceStartup >= _waitStart + SecondsToAnswer));
            if (!search.IsCompleted)
                throw new WebRequestException(WebRequestResult.GivenUp);
        }
        await search;
    }

    private async Task Load()
    {
        var network = facade.GetNetworkClientWrapper();
        data = await ConfigServerUtils.GetConfig(network, networkConfiguration, isCode, environment, network.Troubles);
        network.Troubles.End();
        loadedSinceStartup = TimeSpan.FromMilliseconds(Math.Floor(facade.host.Loop.RealtimeSinceStartup * 1000));
    }
}
