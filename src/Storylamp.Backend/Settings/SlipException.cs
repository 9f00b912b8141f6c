using System.Text.Json;

namespace Storylamp.Backend.Settings;

/// <summary>A mistake in the settings, in words that are meant for the operator.</summary>
internal sealed class SlipException(string message) : JsonException(message);
