using Storylamp.Game.Books;

namespace Storylamp.Game.Lobby;

/// <summary>The preview that books of the exclusive collection have for themselves; its mediator has this.</summary>
public interface IExclusiveBookPreview
{
    const string MediatorName = "UIExclusiveBookPreviewWindowMediator";

    void ShowWithBook(LobbyBookDataVO book);
}
