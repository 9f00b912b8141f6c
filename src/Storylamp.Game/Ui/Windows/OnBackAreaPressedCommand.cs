namespace Storylamp.Game.Ui;

/// <summary>"Back" closes the top window, if that one can close now.</summary>
public sealed class OnBackAreaPressedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.BackAreaPressed;

    public override void Execute(INotification notification)
    {
        var stack = facade.GetCurrentClosableWindowStackProxy();
        if (stack.GetTopStackWindow() is { } top && !facade.GetWindowSynchronizerMediator().IsLockedUIWindowMediator(top))
            stack.PopAndReturnTopWindow()?.Close();
    }
}
