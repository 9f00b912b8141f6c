/*
 * Holds the two states between which CcpaButton switches the preference.
 */
namespace Storylamp.Game.Platform;

public enum QeltCCPAPreference
{
    Share = 0,
    NotSharing = 1,
}
