namespace Storylamp.Game.LiveOps.Events;

/// <summary>What analytics learns of a new player's first evening.</summary>
public static class SoftStartEvents
{
    /// <summary>Sent with a <see cref="SoftStartAnalyticsEvent"/>.</summary>
    public const string Progress = "Softstart_progress";

    /// <summary>Sent with the genre's name.</summary>
    public const string GenreSelected = "Softstart_genre_selected";

    /// <summary>Sent with true when the player wants other stories, and not the genre again.</summary>
    public const string GenreOrStories = "Softstart_genre_or_stories";

    /// <summary>Sent with "yes" or "no".</summary>
    public const string LikeOrNot = "Softstart_like_or_not";

    /// <summary>Sent with the book's full id.</summary>
    public const string Chapter2Loaded = "Softstart_chapter2loaded";

    public const string BackToLobby = "Softstart_backtolobby";
    public const string DressUp = "Softstart_dressup";
    public const string End = "Softstart_end";
}
