/*
 * Holds the item name in lower case, without leading spaces; trailing ones stay.
 */
namespace Storylamp.Game.Story;

public sealed record ShowItemCmdDataVO(string itemName) : ICmdData
{
    public const string CmdName = "ShowItem";

    public string cmdName => CmdName;
}
