namespace Storylamp.Game.Core;

/// <summary>What the window tells the game, and how the game starts.</summary>
public static class ApplicationEvents
{
    /// <summary>Sent when the window gains or loses the focus; the body is a bool.</summary>
    public const string FocusChanged = "OnApplicationFocusChanged";

    /// <summary>Sent when the window is minimised or restored; the body is a bool, true while it is minimised.</summary>
    public const string PauseStatusChanged = "OnApplicationPauseStatusChanged";

    /// <summary>The back key, or the back button on the stage.</summary>
    public const string BackAreaPressed = "BackAreaPressed";

    /// <summary>Reports the start of the game to analytics.</summary>
    public const string SendLaunchEvents = "SendLaunchEvents";

    /// <summary>Asks for the lobby; the splash stays until it is complete.</summary>
    public const string InitializeAndLoadLobby = "InitializeAndLoadLobby";

    /// <summary>The game cannot go on to the lobby; the exception is the body. The player is told and may try again.</summary>
    public const string ErrorLoadingLobby = "OnErrorLoadingLobby";

    /// <summary>Ends the game as the window's own cross does.</summary>
    public const string CloseApplication = "CloseApplication";
}
