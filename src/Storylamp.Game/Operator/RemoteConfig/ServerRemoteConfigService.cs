using Storylamp.Engine.Records;
using Storylamp.Game.Server;

namespace Storylamp.Game.Operator;

/// <summary>The values that stand in the server's settings.</summary>
public sealed class ServerRemoteConfigService(IFacade facade) : IRemoteConfigService
{
    public bool isAtHand => facade.GetNetworkClientWrapper().configuration.isBuiltIn;

    public async Task<IReadOnlyDictionary<string, string>> FetchAsync()
    {
        // Where no server is found, this one need not be waited for.
        await facade.GetConfigServerDataProxy().GetServerData();
        var client = facade.GetNetworkClientWrapper();
        var url = $"{client.configuration.baseConfigServerUrls[0]}/{client.configuration.project}/remote-config";
        return RecordJson.Read<Dictionary<string, string>>(await client.GetStringAsync(url, ignoreFailure: false)) ?? [];
    }
}
