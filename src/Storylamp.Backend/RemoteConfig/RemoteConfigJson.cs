using System.Text.Json.Serialization;

namespace Storylamp.Backend.RemoteConfig;

[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class RemoteConfigJson : JsonSerializerContext;
