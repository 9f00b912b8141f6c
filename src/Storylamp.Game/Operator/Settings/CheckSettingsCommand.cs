using Storylamp.Game.Lobby;

namespace Storylamp.Game.Operator;

/// <summary>
/// Tells the operator all that is wrong in the settings when the lobby is first shown, also in what this player will never meet.
/// </summary>
public sealed class CheckSettingsCommand(IFacade facade) : SimpleCommand(facade)
{
    private bool _isDone;

    public override string executeOnNotification => LobbyWindowMediator.OnLobbyLoadedEvent;

    public override void Execute(INotification notification)
    {
        if (!_isDone)
            facade.host.Loop.Start(Check);
        _isDone = true;
    }

    /// <summary>One in a frame, so that nobody sees it.</summary>
    private async Task Check()
    {
        var config = facade.GetRemoteConfigControllerMediator();
        Action[] checks =
        [
            .. config.keys.Select(key => (Action)(() => config.Check(key))), .. facade.GetBroadcastsProxy().GetChecks(),
            () => facade.GetSoftStartProxy().HasValidConfig(),
        ];
        foreach (var check in checks)
        {
            check();
            await facade.host.Loop.NextFrame();
        }
    }
}
