using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Opens the curtain.</summary>
[Inactive]
public sealed class OnLobbyLoadingCompletedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted;

    public override void Execute(INotification notification)
    {
        facade.GetTimeMarkersProxy().FinishAppLoadingMarker();
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
    }
}
