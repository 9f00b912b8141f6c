/*
 * Lets the story go on when the item panel reports that it was closed, which ends the wait begun
 * by DisplayShowItemPanelCommand.
 */
namespace Storylamp.Game.Story;

public sealed class ContinueStoryAfterItemIsShownCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ShowItemCompleted = "ShowItemCompleted";

    public override string executeOnNotification => ShowItemCompleted;

    public override void Execute(INotification notification) => facade.ContinueStoryAfter(ShowItemCmdDataVO.CmdName);
}
