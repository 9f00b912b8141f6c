using System.Text.Json;
using System.Text.Json.Serialization;
using Storylamp.Content.Build;

namespace Storylamp.Content.Sources;

/// <summary>Reads authored records strictly: a member that nobody knows is a typing error.</summary>
public static class SourceReader
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        RespectNullableAnnotations = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    public static T Read<T>(string path) where T : class
    {
        if (!File.Exists(path))
            throw new ContentException(path, 0, "the file is missing" + TellOfOtherName(path));
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllText(path), Options)
                ?? throw new ContentException(path, 1, "the file is empty");
        }
        catch (JsonException exception)
        {
            var message = exception.Message.Split(" Path: ")[0];
            throw new ContentException(path, (int)(exception.LineNumber ?? 0) + 1, $"{message} ({exception.Path})");
        }
    }

    /// <summary>Some systems take capital letters for others, and some don't.</summary>
    private static string TellOfOtherName(string path)
    {
        var folder = new DirectoryInfo(Path.GetDirectoryName(path)!);
        var other = folder.Exists ? folder.EnumerateFiles().FirstOrDefault(file => file.Name.Equals(Path.GetFileName(path), StringComparison.OrdinalIgnoreCase)) : null;
        return other == null ? "" : $"; {other.Name} does not count, since it is not written like that";
    }
}
