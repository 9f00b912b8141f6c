namespace Storylamp.Game.Core;

public abstract class Mediator(string mediatorName, IFacade facade) : Notifier(facade), IMediator
{
    public string mediatorName { get; } = mediatorName;

    public virtual IReadOnlyList<string> ListNotificationInterests() => [];

    public virtual void HandleNotification(INotification notification)
    {
    }

    public virtual void OnRegister()
    {
    }

    public virtual void OnRemove()
    {
    }
}
