using System.Text.Json.Serialization;

namespace Storylamp.Backend.Configuration;

/// <summary>Writes the first answer of a run without the time that reflection takes when it is cold.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(ConfigurationRecord))]
internal sealed partial class ConfigurationJson : JsonSerializerContext;
