/*
 * Carries no data; whatever the line holds after the keyword is dropped.
 */
namespace Storylamp.Game.Story;

public sealed record ForceWearFormerHaircutCmdDataVO : ICmdData
{
    public const string CmdName = "ForceWearFormerHaircut";

    public string cmdName => CmdName;
}
