using System.Text.Json;
using System.Text.Json.Serialization;

namespace Storylamp.Engine.Bundles;

/// <summary>Writes a picture as its name, and finds it again in the bundle whose record is being read.</summary>
public sealed class SpriteConverter : JsonConverter<Sprite>
{
    [ThreadStatic]
    private static Func<string, Sprite>? _find;

    public override Sprite Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        _find?.Invoke(reader.GetString()!) ?? throw new JsonException("Only a record of a bundle can hold pictures.");

    public override void Write(Utf8JsonWriter writer, Sprite value, JsonSerializerOptions options) =>
        writer.WriteStringValue(value.Name);

    /// <summary>Says where pictures are found by name until the result is disposed.</summary>
    internal static Scope Resolve(Func<string, Sprite> find)
    {
        var scope = new Scope(_find);
        _find = find;
        return scope;
    }

    internal readonly struct Scope(Func<string, Sprite>? previous) : IDisposable
    {
        public void Dispose() => _find = previous;
    }
}
