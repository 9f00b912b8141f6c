/*
 * Keeps the "userId" key of the crash reports up to date.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.Analytics;

/// <summary>Lets crash reports name the player as the server does.</summary>
public sealed class UpdateCrashReporterCustomKeysCommand : SimpleCommand
{
    private readonly GameStateMetadataProxy _player;

    public UpdateCrashReporterCustomKeysCommand(IFacade facade)
        : base(facade)
    {
        // The proxy must be stored before Update reads it. Setting the key here covers the time
        // before the first UserUpdated notification, and a null or empty id is written as
        // "UNKNOWN".
        _player = facade.GetGameStateMetadataProxy();
        Update();
    }

    public override string executeOnNotification => GameStateMetadataProxy.UserUpdated;

    public override void Execute(INotification notification) => Update();

    private void Update() =>
        facade.host.Crash.SetCustomKey("userId", _player.GetUserId() is { Length: > 0 } id ? id : "UNKNOWN");
}
