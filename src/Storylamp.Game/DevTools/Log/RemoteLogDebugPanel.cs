/*
 * Offers buttons that send the copy and clear commands as notifications, and a text that gives the
 * log's path while the file exists.
 */
namespace Storylamp.Game.DevTools;

/// <summary>Hands over what the game has logged.</summary>
public sealed class RemoteLogDebugPanel : DebugPanel
{
    public RemoteLogDebugPanel(IFacade facade)
        : base("Log", facade)
    {
        AddButtons(
            ("Copy and clear", () => facade.SendNotification(RemoteLogCopyCommand.Name)),
            ("Clear", () => facade.SendNotification(RemoteLogClearCommand.Name)));
        AddText(() => facade.GetRemoteLogProxy().isLogExist ? facade.GetRemoteLogProxy().LogPath : "The log is empty.");
    }
}
