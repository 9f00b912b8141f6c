using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>Tells the player that the chapter could not be loaded, and offers another try.</summary>
public sealed class OnErrorLoadingBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string OnErrorLoadingBook = "OnErrorLoadingBook";

    public override string executeOnNotification => OnErrorLoadingBook;

    public override void Execute(INotification notification) => facade.GetCustomMessageWindowMediator().ShowLoadingError(
        "#server_connection_issues_message", fetchesAfresh => SendNotification(ReloadCurrentChapterCommand.Name, fetchesAfresh));
}
