using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Backend.Api;

/// <summary>One request record as it arrived: its fields by name.</summary>
/// <param name="fields">The form.</param>
/// <param name="sender">The address that it came from.</param>
/// <param name="services">What the features share.</param>
public sealed class ApiCall(IReadOnlyDictionary<string, byte[]> fields, string sender, BackendServices services)
{
    public string Sender => sender;

    public string? RequestId => OptionalText("_reqId");

    /// <summary>The version of the asking game, such as 1.4.0.</summary>
    public Version ClientVersion =>
        Version.TryParse(OptionalText("_clientVersion")?.Split('|')[^1], out var version) ? version : new Version(0, 0);

    /// <summary>The account that the request's token belongs to; an error the game can mend if there is none.</summary>
    public string UserId => services.Accounts.FindUser(Text("syncToken")) ?? throw new ApiException("WRONG_TOKEN");

    /// <summary>The device that the request's token was given to.</summary>
    public string Device => services.Accounts.FindDevice(Text("syncToken")) ?? throw new ApiException("WRONG_TOKEN");

    public string Text(string name) => OptionalText(name) ?? throw Missing(name);

    public string? OptionalText(string name) =>
        fields.TryGetValue(name, out var value) ? Encoding.UTF8.GetString(value) : null;

    public byte[] Bytes(string name) => fields.GetValueOrDefault(name) ?? throw Missing(name);

    public long Number(string name) =>
        long.TryParse(Text(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Missing(name);

    /// <summary>A field that holds a record or a list.</summary>
    public T Json<T>(string name, JsonTypeInfo<T> type)
    {
        try
        {
            var json = JsonSerializer.Deserialize(Bytes(name), ApiJson.Wire.JsonElement);
            return HasGap(json) ? throw Missing(name) : json.Deserialize(type) ?? throw Missing(name);
        }
        catch (JsonException)
        {
            throw Missing(name);
        }
    }

    /// <summary>Whether a list has a null among its entries, which the types of C# would let pass.</summary>
    private static bool HasGap(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Array => json.EnumerateArray().Any(entry => entry.ValueKind == JsonValueKind.Null || HasGap(entry)),
        JsonValueKind.Object => json.EnumerateObject().Any(member => HasGap(member.Value)),
        _ => false,
    };

    private static ApiException Missing(string name) =>
        new(ApiException.WrongParameters) { Error = { debugMessage = $"{name} is missing or of the wrong form" } };
}
