namespace Storylamp.Game.Story;

/// <summary>The choices that follow are shown as items.</summary>
public sealed record StartChooseItemCmdDataVO(string caption) : ICmdData
{
    public const string CmdName = "StartChooseItem";

    public string cmdName => CmdName;
}
