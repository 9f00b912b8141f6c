namespace Storylamp.Game.Core;

/// <summary>What the window tells the game, and how the game starts.</summary>
public static class ApplicationEvents
{
    /// <summary>Sent when the window gains or loses the focus; the body is a bool.</summary>
    public const string FocusChanged = "OnApplicationFocusChanged";

    /// <summary>Sent when the window is minimised or restored; the body is a bool, true while it is minimised.</summary>
    public const string PauseStatusChanged = "OnApplicationPauseStatusChanged";

    /// <summary>Sent when the window closes, while everything can still be saved.</summary>
    public const string Ending = "OnApplicationEnding";

    /// <summary>Sent with the first move or key of a player who did nothing here for a minute.</summary>
    public const string PlayerCameBack = "PlayerCameBack";

    /// <summary>The back key, or the back button on the stage.</summary>
    public const string BackAreaPressed = "BackAreaPressed";

    /// <summary>Reports the start of the game to analytics.</summary>
    public const string SendLaunchEvents = "SendLaunchEvents";

    /// <summary>
    /// Brings the game from its parts to the request for the lobby: at its start, and at each reload. The full id of a book as
    /// body names the one that opens then.
    /// </summary>
    public const string Startup = "Startup";

    /// <summary>Begins the checks of each second; sent when the lobby is there.</summary>
    public const string RegisterOneSecondPassedCallback = "RegisterOneSecondPassedCallback";

    /// <summary>Sent with the id of a button that was pressed.</summary>
    public const string ButtonClick = "ButtonClick";

    /// <summary>Asks for the lobby; the splash stays until it is complete.</summary>
    public const string InitializeAndLoadLobby = "InitializeAndLoadLobby";

    /// <summary>The game cannot go on to the lobby; the exception is the body. The player is told and may try again.</summary>
    public const string ErrorLoadingLobby = "OnErrorLoadingLobby";

    /// <summary>Ends the game as the window's own cross does.</summary>
    public const string CloseApplication = "CloseApplication";
}
