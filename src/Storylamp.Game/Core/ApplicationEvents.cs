namespace Storylamp.Game.Core;

/// <summary>What the window tells the game.</summary>
public static class ApplicationEvents
{
    /// <summary>Sent when the window gains or loses the focus; the body is a bool.</summary>
    public const string FocusChanged = "ApplicationFocusChanged";

    /// <summary>The back key, or the back button on the stage.</summary>
    public const string BackAreaPressed = "BackAreaPressed";
}
