using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>Tells the player that the chapter could not be loaded, and offers to load it afresh.</summary>
public sealed class OnErrorLoadingBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string OnErrorLoadingBook = "OnErrorLoadingBook";

    public override string executeOnNotification => OnErrorLoadingBook;

    private CustomMessageWindowMediator Message => facade.GetCustomMessageWindowMediator();

    public override void Execute(INotification notification) => ShowProblem();

    private void ShowProblem() => Message.ShowLocalizedMessage(
        "#server_connection_issues_message", "#restart", _ => ShowRemedy(), canShowInfoMessage: true);

    private void ShowRemedy() => Message.ShowLocalizedMessage(
        "#reload_bundles", "#button_ok", isConfirmed =>
        {
            if (isConfirmed)
                SendNotification(ReloadCurrentChapterCommand.Name, true);
            else
                ShowProblem();
        },
        canCloseAsNegative: true);
}
