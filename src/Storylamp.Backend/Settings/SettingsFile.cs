using System.Text.Json;
using System.Text.RegularExpressions;

namespace Storylamp.Backend.Settings;

/// <summary>
/// Finds and reads the settings: the operator's own file in the backend's data folder if there is one, else those that
/// came with the game.
/// </summary>
internal static partial class SettingsFile
{
    public const string Name = "server.json";

    /// <summary>The last of the operator's files that could be read.</summary>
    private const string KeptName = "last-settings.json";

    /// <summary>Stands for what is no UTF-8, such as the "ü" of an editor that saves in an older way.</summary>
    private const char UnreadableLetter = '\uFFFD';

    private static readonly JsonDocumentOptions Form = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private static string Shipped => Path.Combine(AppContext.BaseDirectory, "settings", Name);

    public static ServerSettings Load(BackendOptions options)
    {
        var own = Path.Combine(options.DataFolder, Name);
        var kept = Path.Combine(options.DataFolder, KeptName);
        if (!File.Exists(own))
        {
            if (File.Exists(kept))
                File.Delete(kept);
            TellOfOtherNames(options);
            return Read(Shipped, options);
        }
        ServerSettings settings;
        try
        {
            settings = Read(own, options);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            // A comma too few must not open a closed house, nor take the presents of all players away.
            var isKept = File.Exists(kept);
            options.OnSlip($"{own} cannot be read; {(isKept ? "what stood in it before still holds" : "the game's own settings hold")}. {Explain(exception, own)}");
            return Read(isKept ? kept : Shipped, options);
        }
        Keep(own, kept, options);
        return settings;
    }

    /// <summary>A full disk must not keep the server from what it has read.</summary>
    private static void Keep(string own, string kept, BackendOptions options)
    {
        try
        {
            File.WriteAllBytes(kept + ".new", File.ReadAllBytes(own));
            File.Move(kept + ".new", kept, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            options.OnSlip($"The settings hold, but cannot be kept for the case that {own} gets a mistake. {exception.Message}");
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
        if (string.IsNullOrWhiteSpace(text))
            throw new JsonException("It is empty.");
        if (text.Contains(UnreadableLetter))
            options.OnSlip($"Players will not see all letters that stand in {path}. Save it as UTF-8.");
        using var file = JsonDocument.Parse(text, Form);
        if (file.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("All of it should stand in braces.");
        var now = options.SettingsClock.GetUtcNow();
        var reader = new SettingsReader(new SettingsJson(Options(now)), now, slip => options.OnSlip($"A setting in {path} does not count. {slip}"));
        var settings = reader.Read(file.RootElement.Clone());
        if (settings.Faults.Count > 0)
            options.OnSlip($"The server fails or waits on purpose, as {path} asks for under \"faults\": {string.Join(", ", settings.Faults.Select(fault => fault.Method))}.");
        return settings;
    }

    /// <summary>
    /// Names the line as editors count it. A missing comma is seen where the next word begins, which may be after many lines of
    /// comments. Of a misspelt word, the reader quotes all that follows it in the file.
    /// </summary>
    private static string Explain(Exception exception, string path)
    {
        if (exception is not JsonException { LineNumber: { } line })
            return exception.Message;
        var before = Comments().Replace(File.ReadAllText(path), comment => new string('\n', comment.Value.Count(letter => letter == '\n')))
            .Split('\n').Take((int)line).Select((text, i) => (Text: text.Trim(), Number: i + 1))
            .LastOrDefault(one => one.Text.Length > 0).Number;
        var reason = exception.Message.Split(" LineNumber:")[0].Split('\n')[0].TrimEnd();
        if (reason.StartsWith("'0x", StringComparison.Ordinal))
            reason = "A letter stands there that means nothing. Quotes have to be straight ones.";
        return $"Line {line + 1}{(before > 0 ? $", or the end of line {before}" : "")}: {reason}";
    }

    /// <summary>What only the operator reads. Of a quoted address it takes the end, which leaves its line as full as it was.</summary>
    [GeneratedRegex("""//[^\n]*|/\*[\s\S]*?\*/""")]
    private static partial Regex Comments();

    private static JsonSerializerOptions Options(DateTimeOffset now) => new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        Converters = { new SettingsDateConverter(now) },
    };
}
