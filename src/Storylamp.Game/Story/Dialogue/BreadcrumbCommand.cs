/*
 * Sends the story line's data on as the body of a notification, then lifts the block, so the line
 * costs the player no tap.
 */
namespace Storylamp.Game.Story;

public sealed class BreadcrumbCommand(IFacade facade) : StoryCommand<BreadcrumbCmdDataVO>(BreadcrumbCmdDataVO.CmdName, facade)
{
    public const string AnalyticsBreadcrumb = "AnalyticsBreadcrumb";

    protected override void Execute(BreadcrumbCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        SendNotification(AnalyticsBreadcrumb, command);
        block.LiftAndContinue();
    }
}
