using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Tells the player that the game could not get to the lobby, and offers to fetch everything afresh.</summary>
public sealed class OnErrorLoadingLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.ErrorLoadingLobby;

    public override void Execute(INotification notification)
    {
        if (facade.HasMediator(CustomMessageWindowMediator.Name) && facade.GetLocalizationProxy().isInitialized)
            ShowError((notification.body as QeltStoreException)?.MessageKey ?? "#server_connection_issues_message");
        else
            FailureScreen.Show(facade.host, () => SendNotification(ReloadLobbyCommand.ReloadLobby));
    }

    private void ShowError(string messageKey) => facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(
        messageKey, "#restart", _ => OfferReload(messageKey), canShowInfoMessage: true);

    private void OfferReload(string messageKey) => facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(
        "#reload_bundles", "#button_ok", isAccepted =>
        {
            if (isAccepted)
                Reload();
            else
                ShowError(messageKey);
        }, canCloseAsNegative: true);

    private void Reload() => SendNotification(ReloadLobbyCommand.ReloadLobby, true);
}
