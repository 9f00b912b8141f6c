/*
 * Shares IPlaceCmdData with the fade, so listeners can read either one's background alike.
 */
namespace Storylamp.Game.Story;

public sealed record PanToBgCmdDataVO(string backgroundName) : IPlaceCmdData
{
    public const string CmdName = "PanToBG";

    public string cmdName => CmdName;
}
