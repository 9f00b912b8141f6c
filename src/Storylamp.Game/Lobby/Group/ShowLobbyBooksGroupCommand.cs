/*
 * Looks up the group named in the notification's body in the lobby's book list and hands its books
 * to the group window; an unknown group is logged and opens nothing, while a body that is no
 * string throws.
 */
namespace Storylamp.Game.Lobby;

/// <summary>Opens the window with all books of a group.</summary>
public sealed class ShowLobbyBooksGroupCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ShowLobbyBooksGroupCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (notification.body is not string group)
            throw new ArgumentException($"Body of the command {Name} must be a string");
        if (facade.GetLobbyBookListProxy().lobbyBookList.TryGetValue(group, out var books))
            facade.GetUILobbyBooksGroupWindowMediator().Show(group, books);
        else
            Ovrix.LogError("Cannot find books in group: " + group);
    }
}
