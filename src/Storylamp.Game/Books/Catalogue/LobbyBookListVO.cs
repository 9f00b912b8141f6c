using Storylamp.Game.Lobby;

namespace Storylamp.Game.Books;

/// <summary>The rows of the lobby from top to bottom: the books of each group.</summary>
public sealed class LobbyBookListVO
{
    public OrderedDictionary<string, List<LobbyBookDataVO>> bookList = [];
}
