using Storylamp.Game.Books;

namespace Storylamp.Game.Lobby;

/// <summary>What analytics learns when a player looks at a book of the exclusive collection.</summary>
public sealed class AnalyticsExclusiveCollectionVO
{
    public LobbyBookDataVO? bookData;
    public bool bookIsBought;
    public bool eventIsActive;
    public string? source;
}
