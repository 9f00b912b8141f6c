/*
 * Gives proxies their name, a data slot and empty hooks to override as needed.
 */
namespace Storylamp.Game.Core;

public abstract class Proxy(string proxyName, IFacade facade) : Notifier(facade), IProxy
{
    public string proxyName { get; } = proxyName;

    public object? data { get; set; }

    public virtual void OnRegister()
    {
    }

    public virtual void OnRemove()
    {
    }
}
