using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>Tells the player that the chapter could not be loaded, and offers another try; Escape leads to the lobby.</summary>
public sealed class OnErrorLoadingBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string OnErrorLoadingBook = "OnErrorLoadingBook";

    public override string executeOnNotification => OnErrorLoadingBook;

    public override void Execute(INotification notification) => facade.GetCustomMessageWindowMediator().ShowLoadingError(
        "#server_connection_issues_message", fetchesAfresh => SendNotification(ReloadCurrentChapterCommand.Name, fetchesAfresh), GoToLobby);

    /// <summary>A chapter that did not open has no commands of its own yet.</summary>
    private void GoToLobby()
    {
        new EndChapterCommand(facade).Execute(new Notification(EndChapterCommand.UnloadStoryAndGoToLobby, body: false));
        facade.GetChapterLoadingScreenMediator().SetActive(false);
    }
}
