/*
 * Answers the game's questions about device and user: the device's identifier arrives through
 * mainThread in a later frame, while the user id is kept in memory only and is empty until
 * SetUserId. ReportAd writes to the event log.
 */
namespace Storylamp.Game.Platform;

internal sealed class SimulatedSession(GameHost host, QeltDoOnMainThread mainThread) : IPlatformSession
{
    private string _userId = "";

    public void Start(QeltServiceParams parameters)
    {
    }

    public Task<string> GetOpenUDIDAsync() => mainThread.Answer(host.Device.UniqueIdentifier);

    public void SetUserId(string userId) => _userId = userId;

    public string GetCurrentUserId() => _userId;

    /// <remarks>Desktops have none.</remarks>
    public string GetAdvertisingId() => "";

    public void ReportAd(string name, IReadOnlyDictionary<string, object?> parameters) => host.Events.Add("publisher", name, parameters);

    public Task<string> CheckIntegrationAsync() => mainThread.Answer("All services are simulated.");
}
