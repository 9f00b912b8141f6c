/*
 * Names the states of a fetch; Pending is the default value.
 */
namespace Storylamp.Game.Analytics;

public enum FetchStatus
{
    Pending,
    Success,
    Failure,
}
