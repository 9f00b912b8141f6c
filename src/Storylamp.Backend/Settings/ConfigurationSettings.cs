namespace Storylamp.Backend.Settings;

/// <summary>What each game is told at its start, besides the servers' addresses.</summary>
public sealed class ConfigurationSettings
{
    /// <summary>Where the players are, such as "DE".</summary>
    public string CountryCode { get; set; } = "";

    /// <summary>How often a game brings its progress to the server.</summary>
    public int SyncSeconds { get; set; } = 10;

    /// <summary>Shown at the start, if there is one.</summary>
    public ServerMessage? Message { get; set; }
}
