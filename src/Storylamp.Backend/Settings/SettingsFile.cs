using System.Text.Json;

namespace Storylamp.Backend.Settings;

/// <summary>
/// Finds and reads the settings: the operator's own file in the backend's data folder if there is one, else those that
/// came with the game.
/// </summary>
internal static class SettingsFile
{
    public const string Name = "server.json";

    /// <summary>Stands for what is no UTF-8, such as the "ü" of an editor that saves in an older way.</summary>
    private const char UnreadableLetter = '\uFFFD';

    private static readonly JsonDocumentOptions Form = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private static string Shipped => Path.Combine(AppContext.BaseDirectory, "settings", Name);

    public static ServerSettings Load(BackendOptions options)
    {
        var own = Path.Combine(options.DataFolder, Name);
        if (!File.Exists(own))
        {
            TellOfOtherNames(options);
            return Read(Shipped, options);
        }
        try
        {
            return Read(own, options);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            options.OnSlip($"{own} cannot be read; the game's own settings hold. {Explain(exception)}");
            return Read(Shipped, options);
        }
    }

    /// <summary>Some editors add an ending that the desktop does not show.</summary>
    private static void TellOfOtherNames(BackendOptions options)
    {
        var folder = new DirectoryInfo(options.DataFolder);
        if (folder.Exists && folder.EnumerateFiles().FirstOrDefault(file => file.Name.StartsWith(Name, StringComparison.OrdinalIgnoreCase)) is { } other)
            options.OnSlip($"{other.FullName} does not count, since it is not called \"{Name}\".");
    }

    private static ServerSettings Read(string path, BackendOptions options)
    {
        var text = File.ReadAllText(path);
        if (text.Contains(UnreadableLetter))
            options.OnSlip($"Players will not see all letters that stand in {path}. Save it as UTF-8.");
        using var file = JsonDocument.Parse(text, Form);
        var json = new SettingsJson(Options(options.Clock));
        var reader = new SettingsReader(json, options.Clock.GetUtcNow(), slip => options.OnSlip($"A setting in {path} does not count. {slip}"));
        return reader.Read(file.RootElement.Clone());
    }

    /// <summary>
    /// Names the line as editors count it. A missing comma is seen where the next word begins. Of a misspelt word, the reader
    /// quotes all that follows it in the file.
    /// </summary>
    private static string Explain(Exception exception) => exception is JsonException { LineNumber: { } line }
        ? $"Line {line + 1}, or the end of the one before: {exception.Message.Split(" LineNumber:")[0].Split('\n')[0].TrimEnd()}"
        : exception.Message;

    private static JsonSerializerOptions Options(TimeProvider clock) => new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        Converters = { new SettingsDateConverter(clock.GetUtcNow()) },
    };
}
