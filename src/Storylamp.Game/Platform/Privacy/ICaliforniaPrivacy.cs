namespace Storylamp.Game.Platform;

/// <summary>The right of players in California to keep their data from being sold.</summary>
public interface ICaliforniaPrivacy
{
    /// <summary>Whether this player has that right.</summary>
    bool ShouldShowButton { get; }

    QeltCCPAPreference Preference { get; set; }
}
