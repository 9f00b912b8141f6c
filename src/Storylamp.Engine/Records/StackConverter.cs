using System.Text.Json;
using System.Text.Json.Serialization;

namespace Storylamp.Engine.Records;

/// <summary>Writes a stack from its top, and reads it so that the same element is on top again.</summary>
internal sealed class StackConverter : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Stack<>);

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(type.GetGenericArguments()))!;

    private sealed class Converter<T> : JsonConverter<Stack<T>>
    {
        public override Stack<T>? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<List<T>>(ref reader, options) is { } topFirst ? new Stack<T>(Enumerable.Reverse(topFirst)) : null;

        public override void Write(Utf8JsonWriter writer, Stack<T> stack, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, stack.ToList(), options);
    }
}
