using Storylamp.Game.Ui;
using Storylamp.Ink;

namespace Storylamp.Game.Story;

/// <summary>What happens when a story cannot go on by a fault of its own: the player is told, keeps the place, and goes home.</summary>
internal static class StoryFault
{
    private const string BlockName = "StoryFault";

    public static void Tell(IFacade facade, StoryException fault)
    {
        facade.host.ReportFailure(fault);
        // The story stands still after a fault, which would look like its end.
        var story = facade.GetInkStoryProxy();
        story.ReplaceStoryStateWith(story.savableStateJson);
        facade.SetStoryIsBlockedBySomethingProxy(BlockName);
        facade.SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(
            "#story_fault", "#button_ok", _ => facade.SendNotification(EndChapterCommand.UnloadStoryAndGoToLobby, false));
    }
}
