/*
 * Tells how the last fetch ended; Pending, the value in a new RemoteConfigRecord, leaves a fetch
 * due.
 */
namespace Storylamp.Game.Operator;

public enum FetchStatus
{
    Pending,
    Success,
    Failure,
}
