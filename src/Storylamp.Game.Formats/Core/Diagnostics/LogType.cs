/*
 * Names the levels with which Ovrix marks the lines it logs.
 */
namespace Storylamp.Game.Core;

public enum LogType
{
    Error = 0,
    Warning = 2,
}
