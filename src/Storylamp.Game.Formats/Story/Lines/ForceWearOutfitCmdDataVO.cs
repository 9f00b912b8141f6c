/*
 * Holds an outfit name that StoryLines has trimmed and put in lower case.
 */
namespace Storylamp.Game.Story;

public sealed record ForceWearOutfitCmdDataVO(string outfitName) : ICmdData
{
    public const string CmdName = "ForceWearOutfit";

    public string cmdName => CmdName;
}
