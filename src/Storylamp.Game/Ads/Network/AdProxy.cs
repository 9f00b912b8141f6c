using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>Has a place for advertisements from the moment at which the network has started.</summary>
public abstract class AdProxy<T>(string name, IAdNetwork network, IFacade facade) : Proxy(name, facade)
    where T : class, IDisposable
{
    /// <summary>Null until the network has started.</summary>
    protected T? ad { get; private set; }

    public override void OnRegister()
    {
        if (network.IsStarted)
            Initialize();
        else
            network.Started += Initialize;
    }

    public override void OnRemove()
    {
        network.Started -= Initialize;
        ad?.Dispose();
        ad = null;
    }

    /// <summary>Makes the place and listens to it.</summary>
    protected abstract T Create(IAdNetwork network);

    /// <summary>Called once, when the place is there.</summary>
    protected virtual void OnCreated(T ad)
    {
    }

    private void Initialize()
    {
        network.Started -= Initialize;
        ad = Create(network);
        OnCreated(ad);
    }
}
