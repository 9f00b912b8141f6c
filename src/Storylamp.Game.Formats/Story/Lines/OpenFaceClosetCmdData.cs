/*
 * Recognised by its word anywhere in a line that the dialogue parser has refused.
 */
namespace Storylamp.Game.Story;

public sealed record OpenFaceClosetCmdData : ICmdData
{
    public const string CmdName = "OpenFaceCloset";

    public string cmdName => CmdName;
}
