/*
 * Numbers the networks; the profile lookup sends these numbers to the server, so they must stay.
 */
namespace Storylamp.Game.Sync;

public enum SyncSNType
{
    NONE = 0,
    G = 1,
    I = 2,
    F = 3,
    G_ADV = 4,
    I_S = 5,
}
