using System.Security.Cryptography;

namespace Storylamp.Game.Core;

/// <summary>The id of this installation, which logs may tell, and the secret by which its servers know it; made once and kept.</summary>
public sealed class DeviceIdStorage(Engine.Records.Preferences preferences)
{
    private const string Key = "device_guid";
    private const string SecretKey = "device_secret";
    private const string SecretIsKnownKey = "device_secret_known";

    private string? _lastUsedId;

    /// <summary>Whether a server has taken the secret. One that is older than the secret goes by the id alone.</summary>
    public bool IsSecretKnown
    {
        get => preferences.Has(SecretIsKnownKey);
        set
        {
            if (value)
                preferences.Set(SecretIsKnownKey, 1);
        }
    }

    public bool HasDeviceId() => preferences.Has(Key);

    public string GetDeviceId()
    {
        if (!HasDeviceId())
            SetDeviceId(new DeviceInfo(preferences).UniqueIdentifier);
        return preferences.GetText(Key);
    }

    public void SetDeviceId(string id)
    {
        preferences.Set(Key, id);
        _lastUsedId = id;
    }

    /// <summary>Opens the player's account. It is for the server alone, and appears nowhere.</summary>
    public string GetSecret()
    {
        if (!preferences.Has(SecretKey))
            preferences.Set(SecretKey, RandomNumberGenerator.GetHexString(64, lowercase: true));
        return preferences.GetText(SecretKey);
    }

    /// <summary>The id that was set in this run; null when it was there before.</summary>
    public string? GetLastUsedId() => _lastUsedId;
}
