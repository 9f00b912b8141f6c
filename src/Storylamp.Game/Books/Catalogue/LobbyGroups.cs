using Storylamp.Game.Lobby;

namespace Storylamp.Game.Books;

/// <summary>The groups of books that the lobby knows by name; a catalogue may have any others.</summary>
public static class LobbyGroups
{
    public const string Best = "#lobby_best_books";
    public const string Recommended = "#lobby_recommended_for_you";
    public const string Exclusive = "#lobby_exclusive_collection";

    /// <summary>The books that the player has begun.</summary>
    public const string CurrentlyPlaying = "#currently_playing";

    /// <summary>The books of which chapters are still to come.</summary>
    public const string WeeklyUpdate = "#lobby_weekly_update";

    public const string NewOriginal = "#lobby_new_original";

    /// <summary>Books for occasions; never a row.</summary>
    public const string Special = "#lobby_special";

    /// <summary>How the groups of the genres begin.</summary>
    public const string GenrePrefix = "#lobby_category_";
}
