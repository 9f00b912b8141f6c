namespace Storylamp.Game.Ui;

/// <summary>Shows the shared back button exactly while the top window has no close button of its own.</summary>
public sealed class ShowOrHideBackButtonBasedOnWindowStackCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => CurrentClosableWindowStackProxy.ClosableWindowStackChanged;

    public override void Execute(INotification notification)
    {
        var top = facade.GetCurrentClosableWindowStackProxy().GetTopStackWindow();
        (facade.GetMediator(IBackButton.MediatorName) as IBackButton)?.SetCloseButtonActive(top?.HasAnotherCloseButton() == false);
    }
}
