/*
 * Made from a line that starts with "CMD LockCloset"; the rest is ignored.
 */
namespace Storylamp.Game.Story;

public sealed record LockClosetCmdDataVO : ICmdData
{
    public const string CmdName = "LockCloset";

    public string cmdName => CmdName;
}
