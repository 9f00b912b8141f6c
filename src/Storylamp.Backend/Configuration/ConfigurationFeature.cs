/*
 * Answers a game's first request with the addresses of the other services, the server's time and
 * some of the operator's settings, and answers a ping with an empty success. Describe puts the
 * addresses on one host, which is the public one if it is set and otherwise the one that the
 * request named.
 */
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Configuration;

/// <summary>Tells each game at its start where its servers are and what time it is.</summary>
internal sealed class ConfigurationFeature : IFeature
{
    private const string Project = "storyproject";

    public void Map(ApiRoutes api)
    {
        foreach (var project in new[] { Project, Project + "-code" })
        {
            // The doubled braces leave {platform} and the others for the router. Their values are
            // accepted but don't change the answer.
            api.Get($"{project}/conf/{{platform}}/{{version}}/{{environment}}", context =>
                context.Response.WriteAsJsonAsync(
                    Describe(context.Request, api.Services), ConfigurationJson.Default.ConfigurationRecord));
        }
        api.Head($"{Project}/ping", _ => Task.CompletedTask);
    }

    private static ConfigurationRecord Describe(HttpRequest request, BackendServices services)
    {
        var settings = services.Settings.Configuration;
        var server = services.Options.PublicUrl?.GetLeftPart(UriPartial.Authority) ?? $"{request.Scheme}://{request.Host}";
        return new ConfigurationRecord
        {
            bundleApiServer = $"{server}/bundles",
            bundleCloudRoot = $"{server}/content",
            bundleCloudRootAlt = $"{server}/content-alt",
            promoApiServer = $"{server}/promocodes",
            syncApiServer = $"{server}/synchronization",
            broApiServer = $"{server}/broadcasts",
            testerLogServer = $"{server}/testerlogs",
            pmtApiServer = $"{server}/payments",
            syncApiServerPeriodSec = settings.SyncSeconds,
            timestamp = services.Clock.GetUtcNow().ToUnixTimeMilliseconds(),
            countryCode = settings.CountryCode,
            messageToClient = settings.Message is { } message
                ? new ConfigurationRecord.UserMessage { type = message.Type, message = message.Message }
                : null,
        };
    }
}
