/*
 * Takes its background name from the parser, trimmed but with its case kept.
 */
namespace Storylamp.Game.Story;

public sealed record FadeToBgCmdDataVO(string backgroundName) : IPlaceCmdData
{
    public const string CmdName = "FadeToBg";

    public string cmdName => CmdName;
}
