namespace Storylamp.Game.Ui;

/// <summary>"Back" closes the top window, if that one can close now. Where there is none it is told on.</summary>
public sealed class OnBackAreaPressedCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string BackPressedWithoutWindow = "BackPressedWithoutWindow";

    public override string executeOnNotification => ApplicationEvents.BackAreaPressed;

    public override void Execute(INotification notification)
    {
        var stack = facade.GetCurrentClosableWindowStackProxy();
        if (!stack.HasSomeWindow)
            SendNotification(BackPressedWithoutWindow);
        else if (stack.GetTopStackWindow() is { } top && !facade.GetWindowSynchronizerMediator().IsLockedUIWindowMediator(top))
            stack.PopAndReturnTopWindow()?.Close();
    }
}
