using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

public static class CommonExtensions
{
    public static string ToJson(this object obj) => RecordJson.Write(obj);

    /// <summary>Reads a record; text that is none is an error.</summary>
    public static T FromJson<T>(this string json) where T : class =>
        RecordJson.Read<T>(json) ?? throw new System.Text.Json.JsonException("The text holds no record.");
}
