namespace Storylamp.Game.Platform;

/// <summary>The publisher's service for this device and its player.</summary>
public interface IPlatformSession
{
    void Start(QeltServiceParams parameters);

    /// <summary>The id by which the service knows this device.</summary>
    Task<string> GetOpenUDIDAsync();

    /// <summary>Logs the player in; <see cref="GetCurrentUserId"/> then tells whether it worked.</summary>
    void SetUserId(string userId);

    string GetCurrentUserId();

    /// <summary>The id by which advertisers know this device; empty where the system has none.</summary>
    string GetAdvertisingId();

    /// <summary>Tells the publisher what became of an advertisement.</summary>
    void ReportAd(string name, IReadOnlyDictionary<string, object?> parameters);

    /// <summary>A report for developers: whether everything of the service is in place.</summary>
    Task<string> CheckIntegrationAsync();
}
