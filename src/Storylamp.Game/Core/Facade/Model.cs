/*
 * Stores proxies by name and tells them when they are registered or removed.
 */
namespace Storylamp.Game.Core;

public sealed class Model : IModel
{
    private readonly Dictionary<string, IProxy> _proxyMap = [];

    public IReadOnlyCollection<IProxy> Proxies => _proxyMap.Values;

    public void RegisterProxy(IProxy proxy)
    {
        proxy.InitializeNotifier();
        // Stored before OnRegister, so the proxy can already be found by its name there. One of
        // the same name is replaced without its OnRemove.
        _proxyMap[proxy.proxyName] = proxy;
        proxy.OnRegister();
    }

    public IProxy? RetrieveProxy(string name)
    {
        if (_proxyMap.TryGetValue(name, out var proxy))
            return proxy;
        Ovrix.LogError($"Proxy with a name of {name} not found");
        return null;
    }

    public IProxy? RemoveProxy(string name)
    {
        if (_proxyMap.Remove(name, out var proxy))
            proxy.OnRemove();
        return proxy;
    }

    public bool HasProxy(string name) => _proxyMap.ContainsKey(name);

    /// <summary>
    /// Drops the proxies without calling their OnRemove.
    /// </summary>
    public void RemoveAll() => _proxyMap.Clear();
}
