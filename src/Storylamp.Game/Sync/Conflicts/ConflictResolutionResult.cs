/*
 * Carries the verdict of the rules or the player to whoever applies it.
 */
namespace Storylamp.Game.Sync;

/// <summary>Which progress goes on.</summary>
public enum ConflictResolutionResult
{
    Local = 0,
    Server = 1,
    ResolutionNotAvailable = 2,
    UpToDate = 3,
    BindCanceled = 4,
}
