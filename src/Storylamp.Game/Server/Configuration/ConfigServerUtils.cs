/*
 * Builds one address for each base server and asks them all in parallel through TryGetConfig,
 * which turns a failure into null. GetConfig looks at the attempts in the order they finish,
 * returns the first that holds data and throws when none does. ConfigServerDataProxy loads its
 * record this way.
 */
using System.Text.Json;

namespace Storylamp.Game.Server;

/// <summary>Finds the configuration of this game: all servers are asked at once, the first usable answer counts.</summary>
public static class ConfigServerUtils
{
    private static readonly string[] AvailableEnvironments = ["DEV", "TEST", "RC", "PROD"];

    public static IReadOnlyList<string> GetPingUrls(INetworkConfiguration configuration) =>
        [.. configuration.baseConfigServerUrls.Select(url => $"{url}/{configuration.project}/ping")];

    public static IReadOnlyList<string> GetConfigServerUrls(
        INetworkConfiguration configuration, bool isCodeServer, string environment)
    {
        // The comparison is case-sensitive, so "prod" is refused.
        if (!AvailableEnvironments.Contains(environment))
            throw new ArgumentException("Unknown environment " + environment, nameof(environment));
        var project = configuration.project + (isCodeServer ? "-code" : "");
        var path = $"/{project}/conf/{ProtocolUtils.Platform.ToUpperInvariant()}/{ProtocolUtils.GetVersion()}/{environment}";
        return [.. configuration.baseConfigServerUrls.Select(url => url + path)];
    }

    public static async Task<ConfigServerData> GetConfig(
        INetworkClient networkClient, INetworkConfiguration configuration, bool isCodeServer, string environment, ServerTroubles troubles)
    {
        // ToList starts every request now and keeps the tasks; a lazy query would send new
        // requests each time it was enumerated.
        var attempts = GetConfigServerUrls(configuration, isCodeServer, environment)
            .Select(url => TryGetConfig(networkClient, url, troubles))
            .ToList();
        while (attempts.Count > 0)
        {
            var finished = await Task.WhenAny(attempts);
            if (await finished is { } data)
                return data;
            // Without the removal, WhenAny would keep returning this same finished task.
            attempts.Remove(finished);
        }
        throw new WebRequestException("Couldn't load config from all available uris");
    }

    private static async Task<ConfigServerData?> TryGetConfig(INetworkClient networkClient, string url, ServerTroubles troubles)
    {
        try
        {
            var data = (await networkClient.GetStringAsync(url, ignoreFailure: true)).FromJson<ConfigServerData>();
            // The exception is caught just below, so an unusable answer counts as a failed server.
            return data.isUsable ? data : throw new InvalidDataException("The answer is no configuration.");
        }
        catch (Exception exception)
        {
            // Expected failures are told by message alone, others with their full details; either
            // way the remaining servers still count.
            var isExpected = exception is WebRequestException or InvalidDataException or JsonException;
            troubles.Tell($"No server config from {url}: {(isExpected ? exception.Message : exception)}");
            return null;
        }
    }
}
