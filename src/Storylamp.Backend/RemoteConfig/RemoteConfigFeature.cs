using System.Text.Json;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.RemoteConfig;

/// <summary>Hands out the switches and numbers of the game that the operator has changed.</summary>
internal sealed class RemoteConfigFeature : IFeature
{
    public void Map(ApiRoutes api) => api.Get("storyproject/remote-config", context =>
    {
        var values = api.Services.Settings.RemoteConfig.ToDictionary(pair => pair.Key, pair => ToText(pair.Value));
        return context.Response.WriteAsJsonAsync(values, RemoteConfigJson.Default.DictionaryStringString);
    });

    /// <summary>The game reads every value as text; the operator may write records as they are.</summary>
    private static string ToText(JsonElement value) =>
        value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();
}
