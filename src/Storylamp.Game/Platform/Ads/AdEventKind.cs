/*
 * Names what happened to an advertisement; QeltAdMediation builds some report names from these.
 */
namespace Storylamp.Game.Platform;

public enum AdEventKind
{
    Loaded,
    LoadFailed,
    Opened,
    ShowFailed,
    Rewarded,
    Closed,
}
