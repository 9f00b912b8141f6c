using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>
/// Makes up for what could not be saved, as soon as that is possible. The player is told once when it lasts, and when
/// something that was saved is lost.
/// </summary>
public sealed class CheckSavingCommand(IFacade facade) : PerSecondCommand(facade)
{
    private bool _isTold;

    public override void Execute(INotification notification)
    {
        var files = facade.host.Files;
        files.SaveAgain();
        if (!files.HasUnsaved)
            _isTold = false;
        else if (!_isTold)
            _isTold = TryTell(ForbiddenFolder.Explain(facade) ?? "#saving_failed".ToLocalized(facade));
        if (files.HasLost && TryTell("#progress_lost".ToLocalized(facade)))
            files.HasLost = false;
    }

    /// <summary>False when the player is reading another message at the moment.</summary>
    private bool TryTell(string message)
    {
        var messages = facade.GetCommonMessagePanelMediator();
        if (messages.panel.IsVisible)
            return false;
        messages.ShowMessageWithTitle(message, "#warning".ToLocalized(facade), true);
        return true;
    }
}
