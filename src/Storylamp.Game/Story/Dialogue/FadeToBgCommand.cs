namespace Storylamp.Game.Story;

public sealed class FadeToBgCommand(IFacade facade) : StoryCommand<FadeToBgCmdDataVO>(FadeToBgCmdDataVO.CmdName, facade)
{
    protected override void Execute(FadeToBgCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var backgrounds = facade.GetStoryBackgrounds();
        var isShown = backgrounds.GetCurrentBackgroundName() == command.backgroundName;
        facade.GetInkStoryProxy().UpdateSavableState();
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            if (isShown)
            {
                block.LiftAndContinue();
                return;
            }
            SendNotification(SaveCurrentBackgroundToCustomStateCommand.StoryBackgroundChanged, command.backgroundName);
            backgrounds.FadeTo(command.backgroundName, block.LiftAndContinue);
        });
    }
}
