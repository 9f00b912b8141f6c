namespace Storylamp.Game.Core;

/// <summary>The id of this installation, made once and kept.</summary>
public sealed class DeviceIdStorage(Engine.Records.Preferences preferences)
{
    private const string Key = "device_guid";

    private string? _lastUsedId;

    public bool HasDeviceId() => preferences.Has(Key);

    public string GetDeviceId()
    {
        if (!HasDeviceId())
            SetDeviceId(Guid.NewGuid().ToString("N"));
        return preferences.GetText(Key);
    }

    public void SetDeviceId(string id)
    {
        preferences.Set(Key, id);
        _lastUsedId = id;
    }

    /// <summary>The id that was set in this run; null when it was there before.</summary>
    public string? GetLastUsedId() => _lastUsedId;
}
