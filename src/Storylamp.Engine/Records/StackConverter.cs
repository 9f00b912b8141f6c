using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Engine.Records;

/// <summary>Writes a stack from its top, and reads it so that the same element is on top again.</summary>
internal sealed class StackConverter<T> : JsonConverter<Stack<T>>
{
    public override Stack<T>? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        JsonSerializer.Deserialize(ref reader, ListIn(options)) is { } topFirst ? new Stack<T>(Enumerable.Reverse(topFirst)) : null;

    public override void Write(Utf8JsonWriter writer, Stack<T> stack, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, stack.ToList(), ListIn(options));

    private static JsonTypeInfo<List<T>> ListIn(JsonSerializerOptions options) => (JsonTypeInfo<List<T>>)options.GetTypeInfo(typeof(List<T>));
}
