namespace Storylamp.Game.StoryView;

/// <summary>How the menus over a story are.</summary>
public enum PanelState
{
    NotInitialized = 0,

    /// <summary>They go after some seconds.</summary>
    Visible = 1,

    NotVisible = 2,

    /// <summary>They stay until the player taps the story.</summary>
    PerpetuallyVisible = 3,
}
