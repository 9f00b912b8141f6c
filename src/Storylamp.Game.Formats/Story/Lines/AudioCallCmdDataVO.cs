/*
 * Carries what AudioCallCmdParser reads from one AudioCall command.
 */
namespace Storylamp.Game.Story;

public sealed record AudioCallCmdDataVO(string bundleName, string characterName, int priceTier) : ICmdData
{
    public const string CmdName = "AudioCall";

    public string cmdName => CmdName;
}
