using System.Text.Json;

namespace Storylamp.Backend.Settings;

/// <summary>
/// Finds and reads the settings: the operator's own file in the backend's data folder if there is one, else those that
/// came with the game.
/// </summary>
internal static class SettingsFile
{
    public const string Name = "server.json";

    private static string Shipped => Path.Combine(AppContext.BaseDirectory, "settings", Name);

    public static ServerSettings Load(BackendOptions options)
    {
        var own = Path.Combine(options.DataFolder, Name);
        if (!File.Exists(own))
            return Read(Shipped, options.Clock);
        try
        {
            return Read(own, options.Clock);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            options.OnFailure(
                new InvalidDataException($"{own} cannot be read; the game's own settings hold. {exception.Message}"));
            return Read(Shipped, options.Clock);
        }
    }

    private static ServerSettings Read(string path, TimeProvider clock) =>
        JsonSerializer.Deserialize(File.ReadAllText(path), new SettingsJson(Options(clock)).ServerSettings)
        ?? new ServerSettings();

    private static JsonSerializerOptions Options(TimeProvider clock) => new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        Converters = { new SettingsDateConverter(clock.GetUtcNow()) },
    };
}
