/*
 * Holds two names in lower case; a line with fewer makes no command.
 */
namespace Storylamp.Game.Story;

public sealed record OpenHairClosetCmdDataVO(string setName, string haircutName) : ICmdData
{
    public const string CmdName = "OpenHairCloset";

    public string cmdName => CmdName;
}
