using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Engine.Records;

/// <summary>
/// Reads and writes plain records: their fields by name, enumerations as numbers. A member that is missing or null in
/// the text leaves the field at its default, an entry of a list that is null is left out, and unknown members are passed
/// over, so old and new files both load.
/// </summary>
/// <remarks>A record is any class with public fields that its assembly can see: a private one cannot be stored.</remarks>
public static class RecordJson
{
    private static readonly JsonSerializerOptions Compact = Options();
    private static readonly JsonSerializerOptions Indented = new(Compact) { WriteIndented = true };
    private static readonly JsonSerializerOptions Whole = new(Compact) { DefaultIgnoreCondition = JsonIgnoreCondition.Never };

    public static string Write(object record, bool indented = false) => Write(record, indented ? Indented : Compact);

    /// <summary>For readers that ask for every member: a field that is null is written, too.</summary>
    public static string WriteWhole(object record) => Write(record, Whole);

    public static T? Read<T>(string json) => Read(json, typeof(T)) is T record ? record : default;

    public static object? Read(string json, Type type) =>
        JsonSerializer.Deserialize(json, Compact.GetTypeInfo(type)) is { } value ? WithoutGaps(value) : null;

    /// <summary>Leaves out the entries of a list that are null.</summary>
    internal static object WithoutGaps(object value)
    {
        if (value is not IList list || !list.Contains(null))
            return value;
        if (list.IsFixedSize)
        {
            object[] entries = [.. list.OfType<object>()];
            var rest = Array.CreateInstanceFromArrayType(list.GetType(), entries.Length);
            entries.CopyTo(rest, 0);
            return rest;
        }
        while (list.Contains(null))
            list.Remove(null);
        return list;
    }

    private static string Write(object record, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(record, options.GetTypeInfo(record.GetType()));

    private static JsonSerializerOptions Options() => new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new Resolver(),
    };

    private sealed class Resolver : IJsonTypeInfoResolver
    {
        public JsonTypeInfo? GetTypeInfo(Type type, JsonSerializerOptions options) => RecordForms.Of(type)?.Describe(options)
            ?? throw new NotSupportedException($"{type} cannot be stored. It is private, or holds something that cannot be.");
    }
}
