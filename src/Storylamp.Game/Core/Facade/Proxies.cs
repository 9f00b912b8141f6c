/*
 * Registers proxies with the facade and remembers them, so that one call can remove them all.
 */
namespace Storylamp.Game.Core;

public sealed class Proxies(IFacade facade) : Registry<IProxy>(facade)
{
    public void UnregisterAllAndClear() => RemoveAll();

    protected override void Register(IProxy item) => Facade.RegisterProxy(item);

    protected override void Remove(IProxy item) => Facade.RemoveProxy(item.proxyName);
}
