/*
 * Sends the player from a message to a book's preview, if the book list has a manifest for the
 * argument.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

public sealed class OpenBookPreviewAction(IFacade facade) : IMessageAction
{
    public const string Name = "open_book_preview";

    public string name => Name;

    public bool ValidateArgument(string arg) => facade.GetBooksListProxy().GetManifestForBook(arg) != null;

    /// <summary>
    /// The returned task is already complete, so the caller does not wait for the preview to close.
    /// </summary>
    public Task Invoke(string arg)
    {
        facade.SendNotification(OpenBookPreviewCommand.Name, facade.GetBooksListProxy().GetManifestForBook(arg));
        return Task.CompletedTask;
    }
}
