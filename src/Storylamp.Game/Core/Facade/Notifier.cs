namespace Storylamp.Game.Core;

/// <summary>The base of proxies, mediators and commands: knows its facade and speaks through it.</summary>
public abstract class Notifier(IFacade facade) : INotifier
{
    protected IFacade facade { get; } = facade;

    public virtual void InitializeNotifier()
    {
    }

    public virtual void SendNotification(string name, object? body = null, string? type = null) =>
        facade.SendNotification(name, body, type);
}
