using System.Text.Json.Serialization;

namespace Storylamp.Backend.Settings;

/// <summary>Reads the settings without the time that reflection takes when it is cold.</summary>
[JsonSerializable(typeof(BroadcastSettings))]
[JsonSerializable(typeof(FaultSettings))]
[JsonSerializable(typeof(ServerMessage))]
[JsonSerializable(typeof(string))]
internal sealed partial class SettingsJson : JsonSerializerContext;
