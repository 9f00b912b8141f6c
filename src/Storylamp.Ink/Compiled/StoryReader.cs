/*
 * Parses the bytes, checks the version and hands the root container to a ContentReader. The list
 * definitions are read first, because values and variable names in the content are looked up in
 * them. Errors of parsing and of unexpected JSON come out as a StoryException that carries their
 * cause.
 */
using System.Text;
using System.Text.Json;

namespace Storylamp.Ink.Compiled;

/// <summary>Turns the published JSON format into a <see cref="CompiledStory"/>.</summary>
internal static class StoryReader
{
    private const int OldestVersion = 19;
    private const int NewestVersion = 21;
    /// <summary>
    /// Containers nest as arrays, and the parser's usual limit is a depth of 64.
    /// </summary>
    private static readonly JsonDocumentOptions s_options = new() { MaxDepth = 1000, AllowTrailingCommas = true };

    public static CompiledStory Read(ReadOnlyMemory<byte> json)
    {
        // Compilers write a byte order mark, which is no part of JSON.
        if (json.Span.StartsWith(Encoding.UTF8.Preamble))
            json = json[Encoding.UTF8.Preamble.Length..];
        try
        {
            // The document is disposed on return, so nothing that the story keeps may hold a
            // JsonElement or a pending query over one.
            using var document = JsonDocument.Parse(json, s_options);
            return Read(document.RootElement);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or KeyNotFoundException
            or FormatException or ArgumentException)
        {
            // A missing "root", for example, arrives here as a KeyNotFoundException, and a version
            // written as a string as an InvalidOperationException.
            throw new StoryException($"This is no compiled story: {error.Message}", cause: error);
        }
    }

    private static CompiledStory Read(JsonElement story)
    {
        var version = story.GetProperty("inkVersion").GetInt32();
        if (version is < OldestVersion or > NewestVersion)
            throw new StoryException($"A story of version {version} can't be played, only {OldestVersion} to {NewestVersion}");
        var lists = new ListDefinitions(story.TryGetProperty("listDefs", out var definitions) ? ReadLists(definitions) : []);
        var content = new ContentReader(lists);
        return content.Read(story.GetProperty("root"));
    }

    private static IEnumerable<ListDefinition> ReadLists(JsonElement definitions) =>
        definitions.EnumerateObject().Select(list => new ListDefinition(
            list.Name, list.Value.EnumerateObject().Select(item => KeyValuePair.Create(item.Name, item.Value.GetInt32()))));
}
