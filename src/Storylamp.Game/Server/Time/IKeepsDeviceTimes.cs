namespace Storylamp.Game.Server;

/// <summary>A record that may hold instants from the time when they were taken from the device's clock.</summary>
public interface IKeepsDeviceTimes
{
    /// <summary>Moves the stored instants to the server's clock, and saves.</summary>
    void MigrateToServerTime(ClockChange change);
}
