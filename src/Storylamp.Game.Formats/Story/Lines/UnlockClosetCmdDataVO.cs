/*
 * Carries no data and is told from LockClosetCmdDataVO by type and CmdName.
 */
namespace Storylamp.Game.Story;

public sealed record UnlockClosetCmdDataVO : ICmdData
{
    public const string CmdName = "UnlockCloset";

    public string cmdName => CmdName;
}
