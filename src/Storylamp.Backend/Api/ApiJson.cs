using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Storylamp.Backend.Bundles;
using Storylamp.Backend.Synchronization;
using Storylamp.Backend.WebShop;

namespace Storylamp.Backend.Api;

/// <summary>How records are read and written on the wire: members under their declared names, enumerations as numbers.</summary>
[JsonSerializable(typeof(BundleQuery))]
[JsonSerializable(typeof(Dictionary<string, string>))]
[JsonSerializable(typeof(FacebookLogin))]
[JsonSerializable(typeof(JsonElement))]
[JsonSerializable(typeof(JsonObject))]
[JsonSerializable(typeof(PushInfo))]
[JsonSerializable(typeof(string[]))]
internal sealed partial class ApiJson : JsonSerializerContext
{
    /// <summary>A null where none may be is an error.</summary>
    public static readonly ApiJson Wire = new(new JsonSerializerOptions
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        RespectNullableAnnotations = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    });

    public static JsonArray List(IEnumerable<JsonNode> entries) => new([.. entries]);
}
