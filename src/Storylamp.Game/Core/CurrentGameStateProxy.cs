/*
 * Keeps the game's current state as a string in the proxy's data, beginning with Loading. SetState
 * changes it and announces the change; the checks and the analytics word are derived from the
 * stored value at each call.
 */
namespace Storylamp.Game.Core;

/// <summary>Where the player is: loading, in the lobby or in a chapter.</summary>
public sealed class CurrentGameStateProxy : Proxy
{
    public const string Name = "CurrentGameStateProxy";
    public const string GameStateChanged = "GameStateChanged";
    public const string Loading = "Loading";
    public const string Lobby = "Lobby";
    public const string Chapter = "Chapter";

    public CurrentGameStateProxy(IFacade facade)
        : base(Name, facade)
    {
        data = Loading;
    }

    public string state => (string)data!;

    public void SetState(string newState)
    {
        // Setting the same state again sends no notification, so receivers hear of real changes
        // only.
        if (state == newState)
            return;
        // Stored before the notification goes out: it has no body, so a receiver reads the new
        // state from here.
        data = newState;
        SendNotification(GameStateChanged);
    }

    public bool CheckState(string other) => state == other;

    public bool IsChapter() => CheckState(Chapter);

    public bool IsLobby() => CheckState(Lobby);

    /// <summary>The state's word in analytics events.</summary>
    public string GetAnalyticsState()
    {
        switch (state)
        {
            case Loading: return "loading";
            case Lobby: return "lobby";
            case Chapter: return "story";
            // SetState accepts any string, so a state without a case here ends up as an error in
            // the log and an empty word.
            default:
                Ovrix.LogError("Game state not determined");
                return "";
        }
    }
}
