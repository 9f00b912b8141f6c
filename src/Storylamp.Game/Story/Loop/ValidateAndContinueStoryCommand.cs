using Storylamp.Game.Economy;

namespace Storylamp.Game.Story;

/// <summary>
/// Asks for the story's next line, which comes a frame later. A request that comes while the story waits for something
/// else is passed over. The body false asks for the current line once more.
/// </summary>
public sealed class ValidateAndContinueStoryCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string TryToContinueStory = "TryToContinueStory";

    /// <summary>Names of proxies that stop the story by being there.</summary>
    private static readonly string[] Pauses = [StoryEndedProxy.Name, ShopOpenedMetaProxy.Name, UserClosetIsOpenedMetaProxy.Name];

    public override string executeOnNotification => TryToContinueStory;

    public override void Execute(INotification notification)
    {
        var shouldContinue = notification.body as bool? ?? true;
        switch (facade.GetStoryBlockedReasonOrNull())
        {
            case null:
                facade.host.Loop.Start(() => ContinueNextFrame(shouldContinue));
                break;
            case EnterNameCmdDataVO.CmdName:
                facade.GetNameInput().OnCancelNameEntering();
                break;
        }
    }

    private async Task ContinueNextFrame(bool shouldContinue)
    {
        var pending = facade.GetDelayedContinueProxy();
        if (pending.isContinuePending || Pauses.Any(facade.HasProxy) || !facade.GetChapterControllerMediator().IsChapterInitialized)
            return;
        pending.SetContinuePending(true);
        await facade.host.Loop.NextFrame();
        pending.SetContinuePending(false);
        // Choices that directly follow a command have blocked the story by now.
        if (facade.GetStoryBlockedReasonOrNull() == null)
            SendNotification(ParseNextCmdAndContinueCommand.Name, shouldContinue);
    }
}
