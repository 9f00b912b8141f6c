/*
 * Holds the phenotype name as written; StoryLines neither trims nor lowercases it.
 */
namespace Storylamp.Game.Story;

public sealed record ForceWearPhenotypeCmdDataVO(string phenotypeName) : ICmdData
{
    public const string CmdName = "ForceWearPhenotype";

    public string cmdName => CmdName;
}
