/*
 * Carries the variable to fill and a caption, which may be empty.
 */
namespace Storylamp.Game.Story;

public sealed record EnterNameCmdDataVO(string targetVariableName, string caption) : ICmdData
{
    public const string CmdName = "EnterName";

    public string cmdName => CmdName;
}
