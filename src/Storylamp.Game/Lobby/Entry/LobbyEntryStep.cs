namespace Storylamp.Game.Lobby;

/// <summary>What may come between the loaded lobby and its first showing, in this order.</summary>
public enum LobbyEntryStep
{
    /// <summary>Comes before everything else, also before a new player's first book; whoever takes the entry here is all there is.</summary>
    SoftStart,

    /// <summary>Comes before the lobby's own windows.</summary>
    Sale3xButton,
    NovelFestival,

    /// <summary>Left out when a book's preview opens.</summary>
    Sale3xWindow,
}
