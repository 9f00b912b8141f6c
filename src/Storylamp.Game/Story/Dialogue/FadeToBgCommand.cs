namespace Storylamp.Game.Story;

public sealed class FadeToBgCommand(IFacade facade) : StoryCommand<FadeToBgCmdDataVO>(FadeToBgCmdDataVO.CmdName, facade)
{
    protected override void Execute(FadeToBgCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var backgrounds = facade.GetStoryBackgrounds();
        var isShown = backgrounds.GetCurrentBackgroundName() == command.backgroundName;
        facade.GetInkStoryProxy().UpdateSavableState();
        // Whoever is taken up again here may go on behind this line, so the place is the new one from now on.
        if (!isShown)
        {
            SendNotification(SaveCurrentBackgroundToCustomStateCommand.StoryBackgroundChanged, command.backgroundName);
            backgrounds.SetOutFor(command.backgroundName);
        }
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            if (isShown)
                block.LiftAndContinue();
            else
                backgrounds.FadeTo(command.backgroundName, block.LiftAndContinue);
        }, isForGood: true, isShown ? default : backgrounds.GetChangeTo(command.backgroundName));
    }
}
