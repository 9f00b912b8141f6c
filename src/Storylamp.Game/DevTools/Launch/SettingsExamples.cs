using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Storylamp.Engine.Records;

namespace Storylamp.Game.DevTools;

/// <summary>What the operator's settings file shows of each feature: the commented entries count here.</summary>
public static partial class SettingsExamples
{
    private static readonly JsonDocumentOptions Options = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>The file with all its examples switched on.</summary>
    public static string Text { get; } = ReadText();

    private static readonly Lazy<JsonObject> File = new(() => JsonNode.Parse(Text, documentOptions: Options)!.AsObject());

    /// <summary>The switches and numbers by their keys.</summary>
    public static JsonObject RemoteConfig => File.Value["remoteConfig"]!.AsObject();

    /// <summary>What is told to all players, and what to single ones.</summary>
    public static IEnumerable<JsonObject> Broadcasts =>
        File.Value["broadcasts"]!.AsArray().Concat(File.Value["messages"]!.AsArray()).Select(broadcast => broadcast!.AsObject());

    /// <summary>A record of its own for the caller.</summary>
    public static T ReadRemoteConfig<T>(string key) => RecordJson.Read<T>(RemoteConfig[key]!.ToJsonString())!;

    /// <inheritdoc cref="ReadRemoteConfig"/>
    public static T ReadBroadcast<T>(string type) =>
        RecordJson.Read<T>(Broadcasts.First(broadcast => $"{broadcast["type"]}" == type)["payload"]!.ToJsonString())!;

    private static string ReadText()
    {
        using var reader = new StreamReader(typeof(SettingsExamples).Assembly.GetManifestResourceStream("settings/server")!);
        return Example().Replace(reader.ReadToEnd(), "$1");
    }

    /// <summary>Words of explanation begin with a letter, examples with a quotation mark or a brace.</summary>
    [GeneratedRegex("""^( +)//(?=\s+["{])""", RegexOptions.Multiline)]
    private static partial Regex Example();
}
