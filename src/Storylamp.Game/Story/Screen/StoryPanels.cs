namespace Storylamp.Game.Story;

/// <summary>The mediators of those panels that come with the story's screen, but are never spoken to by the story.</summary>
public static class StoryPanels
{
    public const string MenuHiding = "StoryMenuHidingMediator";
    public const string TapToContinue = "TapToContinuePanelMediator";
    public const string TopMenu = "StoryTopMenuPanelMediator";
}
