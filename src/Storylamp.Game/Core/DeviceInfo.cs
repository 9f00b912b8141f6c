using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

/// <summary>What support asks about: on what the game runs, and which version it is.</summary>
public sealed class DeviceInfo(Preferences preferences)
{
    private const string IdentifierKey = "device_unique_identifier";

    /// <summary>The system's name as players know it.</summary>
    public string Platform { get; } =
        OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    public string ApplicationVersion { get; } = Version.Application.ToString();

    /// <summary>Drawn at random at the first start; tells nothing about the machine.</summary>
    public string UniqueIdentifier
    {
        get
        {
            if (!preferences.Has(IdentifierKey))
                preferences.Set(IdentifierKey, Guid.NewGuid().ToString("N"));
            return preferences.GetText(IdentifierKey);
        }
    }
}
