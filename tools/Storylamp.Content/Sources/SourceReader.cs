/*
 * Turns a JSON file into a typed record, or throws a ContentException that names the file, the
 * line and, in plain words, the slip. Read checks that the file is there and deserializes it with
 * the shared Options. A JsonException from that goes through Describe, which looks its message up
 * in Slips. TextConverter is part of Options and decides what may stand for a string.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Storylamp.Content.Build;

namespace Storylamp.Content.Sources;

/// <summary>Reads authored records strictly: a member that nobody knows is a typing error.</summary>
public static class SourceReader
{
    /// <summary>
    /// IncludeFields is needed because records such as ViewSource keep their data in public fields.
    /// A field that the file leaves out keeps its initial value, such as 5 for the size of a view.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        AllowDuplicateProperties = false,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        RespectNullableAnnotations = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter(), new TextConverter() },
    };

    /// <summary>What the reader's messages mean that only programmers understand.</summary>
    private static readonly (string Message, string Meaning)[] Slips =
    [
        ("Duplicate propert", "this stands there twice"),
        ("could not be mapped to any .NET member", "there is no field of this name"),
        ("'0x0A' is invalid within", "the quotation mark at the end is missing"),
        ("'0x0D' is invalid within", "the quotation mark at the end is missing"),
        ("converted to System.String.", "a text must stand here"),
        ("converted to System.Boolean.", "true or false must stand here"),
        ("converted to System.Int32.", "a whole number must stand here"),
        ("converted to System.Single.", "a number must stand here"),
        ("converted to System.Collections.Generic.Dictionary", "names with their values must stand here, in { }"),
        ("[].", "a list must stand here, in [ ]"),
    ];

    public static T Read<T>(string path) where T : class
    {
        if (!File.Exists(path))
            throw new ContentException(path, 0, "the file is missing" + TellOfOtherName(path));
        // Only JsonException is translated below; the ContentException for a file that holds just
        // null passes through as it is.
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllText(path), Options)
                ?? throw new ContentException(path, 1, "the file is empty");
        }
        catch (JsonException exception)
        {
            // The exception counts lines from zero and people from one, so 0 becomes 1; an unknown
            // line becomes 1 too.
            throw new ContentException(path, (int)(exception.LineNumber ?? 0) + 1, $"{Describe(exception)} ({exception.Path})");
        }
    }

    private static string Describe(JsonException exception)
    {
        // The message ends with its own path and position, which Read adds in a shorter form.
        var message = exception.Message.Split(" Path: ")[0];
        // The first slip that matches wins. Without a match, Find returns an empty pair whose
        // Meaning is null, so the reader's own message stays.
        return Array.Find(Slips, slip => message.Contains(slip.Message)).Meaning ?? message;
    }

    /// <summary>Some systems take capital letters for others, and some don't.</summary>
    private static string TellOfOtherName(string path)
    {
        var folder = new DirectoryInfo(Path.GetDirectoryName(path)!);
        // An exact match cannot turn up here, since Read has just found no such file; what matches
        // differs in its capitals.
        var other = folder.Exists ? folder.EnumerateFiles().FirstOrDefault(file => file.Name.Equals(Path.GetFileName(path), StringComparison.OrdinalIgnoreCase)) : null;
        return other == null ? "" : $"; {other.Name} does not count, since it is not written like that";
    }

    /// <summary>Takes nothing else for a text, also where many stand under names of their own.</summary>
    private sealed class TextConverter : JsonConverter<string>
    {
        /// <summary>
        /// Without this, the serializer would deal with null itself and Read would not get to
        /// refuse it.
        /// </summary>
        public override bool HandleNull => true;

        /// <summary>
        /// The exception carries no message on purpose: the serializer then writes its own, with
        /// "converted to System.String.", which Slips looks for.
        /// </summary>
        public override string Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String ? reader.GetString()! : throw new JsonException();

        public override string ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => reader.GetString()!;

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
    }
}
