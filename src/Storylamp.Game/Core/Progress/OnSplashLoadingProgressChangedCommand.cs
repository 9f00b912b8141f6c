namespace Storylamp.Game.Core;

/// <summary>Announces the end of the loading when nothing is missing any more.</summary>
public sealed class OnSplashLoadingProgressChangedCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string OnLobbyLoadingCompleted = "OnLobbyLoadingCompleted";

    public override string executeOnNotification => CurrentSplashLoadingProgressProxy.LoadingProgressChanged;

    public override void Execute(INotification notification)
    {
        if (facade.GetCurrentSplashLoadingProgressProxy().progress.isComplete)
            SendNotification(OnLobbyLoadingCompleted);
    }
}
