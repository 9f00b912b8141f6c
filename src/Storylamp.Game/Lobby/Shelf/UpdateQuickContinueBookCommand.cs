/*
 * Looks up the last played book, or another available one in its place, and sends its lobby record
 * to the head of the lobby. When no manifest is found, nothing is sent and the head stays as it
 * was.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Chooses the book at the head of the lobby: the one that was read last, if it is still there.</summary>
public sealed class UpdateQuickContinueBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "UpdateQuickContinueBookCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var lastPlayed = facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId();
        if (facade.GetBooksListProxy().GetManifestForBookOrAnyAvailable(lastPlayed) is not { } manifest)
            return;
        // A different id means that a substitute was found, so the remembered preview is dropped,
        // unless the preview window is on top.
        if (manifest.GetFullId() != lastPlayed && !IsPreviewOnTop())
            facade.RemoveProxyIfExists(CurrentlyPreviewingBookProxy.Name);
        SendNotification(LobbyWindowMediator.UpdateQuickContinueUI, facade.GetLoadedLobbyBooksProxy().GetDataForBookOrNull(manifest));
    }

    private bool IsPreviewOnTop()
    {
        var stack = facade.GetCurrentClosableWindowStackProxy();
        // A preview that lies under another window does not count.
        return stack.Find(PlayBookPreviewWindowMediator.Name) is { } preview && stack.IsTopStackWindow(preview);
    }
}
