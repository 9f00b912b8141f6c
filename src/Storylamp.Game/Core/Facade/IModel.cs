/*
 * Holds proxies by name from their registration to their removal, for lookup or listing.
 */
namespace Storylamp.Game.Core;

public interface IModel
{
    void RegisterProxy(IProxy proxy);

    IReadOnlyCollection<IProxy> Proxies { get; }

    IProxy? RetrieveProxy(string name);

    IProxy? RemoveProxy(string name);

    bool HasProxy(string name);

    void RemoveAll();
}
