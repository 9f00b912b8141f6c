/*
 * Offers a switch for reading on by itself, which writes straight to the debug parameters, and a
 * button that ends the running chapter by announcing the story's end.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.DevTools;

/// <summary>Gets through a story quickly.</summary>
public sealed class StoryDebugPanel : DebugPanel
{
    public StoryDebugPanel(IFacade facade)
        : base("Story", facade)
    {
        var parameters = facade.GetDebugParametersProxy();
        AddSwitch("Continue by itself", parameters.debugParameters.autoContinue, parameters.SetAutoContinue);
        AddButtons(("End the chapter", InGame(EndChapter)));
    }

    private void EndChapter()
    {
        // Without a chapter, or once StoryEndedProxy is there, the button does nothing.
        if (!facade.GetCurrentGameStateProxy().IsChapter() || facade.HasProxy(StoryEndedProxy.Name))
            return;
        facade.SetStoryIsBlockedBySomethingProxy(ParseNextCmdAndContinueCommand.StoryEnded);
        facade.SendNotification(ParseNextCmdAndContinueCommand.StoryEnded);
    }
}
