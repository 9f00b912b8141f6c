namespace Storylamp.Game.Sync;

/// <summary>
/// A record that says which gifts the player has taken, and when the next may be. Where one device takes over what was given on
/// another one, it takes that over, too, so that nothing is given twice.
/// </summary>
public interface IGiftsRecord
{
    /// <summary>
    /// What the player would miss of the record itself, whether gifts came with it or not. It stays empty where the record is only taken
    /// over together with something else.
    /// </summary>
    string Worth => "";

    /// <summary>Adds what the player has taken on the other device.</summary>
    /// <param name="other">The same record there.</param>
    void Add(IGiftsRecord other);
}
