/*
 * Picks one of two screens when the lobby fails to load. The message window serves if localization
 * is initialized and its mediator exists; otherwise FailureScreen is shown on the host. Both lead
 * to Reload, which sends the ReloadLobby notification.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Tells the player that the game could not get to the lobby, and offers another try.</summary>
public sealed class OnErrorLoadingLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.ErrorLoadingLobby;

    public override void Execute(INotification notification)
    {
        // A body that is not a QeltStoreException, null included, gets the general connection
        // message.
        if (facade.GetLocalizationProxy().isInitialized && facade.FindCustomMessageWindowMediator() is { } messages)
            messages.ShowLoadingError(
                (notification.body as QeltStoreException)?.MessageKey ?? "#server_connection_issues_message", Reload);
        else
            FailureScreen.Show(facade.host, () => Reload(fetchesAfresh: false));
    }

    private void Reload(bool fetchesAfresh) => SendNotification(ReloadLobbyCommand.ReloadLobby, fetchesAfresh);
}
