/*
 * Copies the log file's text to the clipboard and deletes the file only once the copy has
 * succeeded, so a failed copy keeps the log. The work runs on the game loop, as the copy is
 * awaited.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Moves the log to the clipboard.</summary>
public sealed class RemoteLogCopyCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "RemoteLogCopyCommand";

    private readonly RemoteLogProxy _log = facade.GetRemoteLogProxy();

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification) => facade.host.Loop.Start(async () =>
    {
        if (!_log.isLogExist)
            Ovrix.LogWarning($"No log file exists by path {_log.LogPath}, nothing to copy. Exiting.");
        else if (await facade.host.Canvas.CopyToClipboard(_log.Read()))
            _log.Clear();
    });
}
