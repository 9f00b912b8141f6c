/*
 * Starts a recorded call, or skips it when its recording is not loaded. Once the window is shown
 * the block stays, since the window itself lets the story go on when it has closed.
 */
namespace Storylamp.Game.Story;

/// <summary>Lets the phone ring. A call without a recording does not come at all.</summary>
public sealed class AudioCallCommand(IFacade facade) : StoryCommand<AudioCallCmdDataVO>(AudioCallCmdDataVO.CmdName, facade)
{
    protected override void Execute(AudioCallCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        if (!HasRecording(command.bundleName))
        {
            Ovrix.LogWarning($"There is no recording of the call {command.bundleName}");
            // No window opens that could end the wait, so the block is lifted here.
            block.LiftAndContinue();
            return;
        }
        var price = facade.GetPriceConverterProxy().Convert(command.priceTier);
        facade.GetStoryScreen().HideCurrentCharacterIfPresent();
        facade.GetAudioCallWindow().Show(command.bundleName, command.characterName, price);
    }

    private bool HasRecording(string bundleName) =>
        facade.FindLoadedAudioCallsProxy()?.GetAudioClipByBundleName(bundleName) != null;
}
