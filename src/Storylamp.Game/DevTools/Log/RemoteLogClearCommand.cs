/*
 * Deletes the log file through the log proxy, under its lock; the next line logged creates the
 * file anew.
 */
namespace Storylamp.Game.DevTools;

/// <summary>Throws the log away.</summary>
public sealed class RemoteLogClearCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "RemoteLogClearCommand";

    private readonly RemoteLogProxy _log = facade.GetRemoteLogProxy();

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification) => _log.Clear();
}
