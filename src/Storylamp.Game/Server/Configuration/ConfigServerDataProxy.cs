namespace Storylamp.Game.Server;

/// <summary>Holds the configuration record of this run, and loads it when it is first needed.</summary>
public sealed class ConfigServerDataProxy(
    IFacade facade, INetworkConfiguration networkConfiguration, bool isCode = false, string environment = "PROD")
    : Proxy(Name, facade)
{
    public const string Name = "ConfigServerDataProxy";

    /// <summary>The type of a server message that keeps the game from starting.</summary>
    public const string TypeError = "error";

    private Task? _configUpdateTask;

    public bool isInitialized => data != null;

    /// <summary>How long the game had run when the record came, in whole milliseconds like the record's time.</summary>
    public TimeSpan loadedSinceStartup { get; private set; }

    /// <summary>Loads the record anew; all who ask meanwhile share the load. On failure the old record stays.</summary>
    public Task UpdateConfigData()
    {
        if (_configUpdateTask is not { IsCompleted: false })
            _configUpdateTask = Load();
        return _configUpdateTask;
    }

    public async Task<ConfigServerData> GetServerData()
    {
        if (data == null)
            await UpdateConfigData();
        return (ConfigServerData)data!;
    }

    /// <summary>The player's country; only after the record was loaded.</summary>
    public string GetCountryCode() => ((ConfigServerData)data!).countryCode;

    private async Task Load()
    {
        data = await ConfigServerUtils.GetConfig(facade.GetNetworkClientWrapper(), networkConfiguration, isCode, environment);
        loadedSinceStartup = TimeSpan.FromMilliseconds(Math.Floor(facade.host.Loop.RealtimeSinceStartup * 1000));
    }
}
