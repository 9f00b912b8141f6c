using Storylamp.Game.Books;

namespace Storylamp.Game.Lobby;

/// <summary>Offers a book of the exclusive collection for sale; its mediator has this.</summary>
public interface IExclusiveCollectionPopup
{
    const string MediatorName = "UIExclusiveCollectionPopupMediator";

    /// <param name="book">The book to sell.</param>
    /// <param name="source">From where the player came, for analytics.</param>
    void Show(LobbyBookDataVO book, string source);
}
