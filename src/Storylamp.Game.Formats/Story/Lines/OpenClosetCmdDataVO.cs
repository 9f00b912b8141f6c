namespace Storylamp.Game.Story;

/// <param name="setName">The set of the book's outfit manifest that is offered.</param>
/// <param name="defaultSelectedOutfitName">The outfit selected at first.</param>
/// <param name="saveToVariableName">The story variable that takes the id of the outfit chosen; empty for none.</param>
public sealed record OpenClosetCmdDataVO(string setName, string defaultSelectedOutfitName, string saveToVariableName) : ICmdData
{
    public const string CmdName = "OpenCloset";

    public string cmdName => CmdName;
}
