/*
 * The name sent to listeners is CmdName, not the shorter word that stories write.
 */
namespace Storylamp.Game.Story;

public sealed record OpenClosetAllAvailableCmdDataVO : ICmdData
{
    public const string CmdName = "OpenClosetAllAvailableCmdDataVO";

    public string cmdName => CmdName;
}
