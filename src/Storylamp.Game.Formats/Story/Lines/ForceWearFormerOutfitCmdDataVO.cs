/*
 * Has no arguments, so its type alone tells listeners what is asked.
 */
namespace Storylamp.Game.Story;

public sealed record ForceWearFormerOutfitCmdDataVO : ICmdData
{
    public const string CmdName = "ForceWearFormerOutfit";

    public string cmdName => CmdName;
}
