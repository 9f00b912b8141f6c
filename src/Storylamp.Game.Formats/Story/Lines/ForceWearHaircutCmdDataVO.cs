/*
 * Holds the haircut name as the line writes it, untrimmed and with its case.
 */
namespace Storylamp.Game.Story;

public sealed record ForceWearHaircutCmdDataVO(string haircutName) : ICmdData
{
    public const string CmdName = "ForceWearHaircut";

    public string cmdName => CmdName;
}
