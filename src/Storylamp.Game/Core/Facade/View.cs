/*
 * Delivers notifications to observers by name and keeps the mediators, each of which listens
 * through one observer shared by all its names. A mediator can also be left as a registration
 * action, which runs when it is first retrieved. Until then HasMediator already says yes, though
 * no observer exists for it.
 */
namespace Storylamp.Game.Core;

public sealed class View : IView
{
    private readonly Dictionary<string, IMediator> _mediatorMap = [];
    private readonly Dictionary<string, Action> _laterMediators = [];

    // Each list is replaced at a change and never altered, so a delivery under way keeps the one it began with.
    private readonly Dictionary<string, IObserver[]> _observerMap = [];

    public void RegisterObserver(string name, IObserver observer) =>
        _observerMap[name] = [.. _observerMap.GetValueOrDefault(name, []), observer];

    public void RemoveObserver(string name, object context)
    {
        if (!_observerMap.TryGetValue(name, out var observers))
            return;
        // Takes out the first match alone: a context that joined twice under a name needs two
        // removals. From [a, b, c], removing b leaves [a, c] in a new array.
        var index = Array.FindIndex(observers, observer => observer.CompareNotifyContext(context));
        if (index < 0)
            return;
        // The last observer takes the entry with it, so no empty lists pile up.
        if (observers.Length == 1)
            _observerMap.Remove(name);
        else
            _observerMap[name] = [.. observers[..index], .. observers[(index + 1)..]];
    }

    public void NotifyObservers(INotification notification)
    {
        if (!_observerMap.TryGetValue(notification.name, out var observers))
            return;
        foreach (var observer in observers)
            observer.NotifyObserver(notification);
    }

    public void NotifyEach(INotification notification, Action<Action> handle)
    {
        // The caller's handle decides how each observer runs, for example inside a try block.
        foreach (var observer in _observerMap.GetValueOrDefault(notification.name, []))
            handle(() => observer.NotifyObserver(notification));
    }

    public void RegisterMediator(IMediator mediator)
    {
        // The first mediator of a name stays; the second is logged and gets neither hooks nor
        // observers.
        if (!_mediatorMap.TryAdd(mediator.mediatorName, mediator))
        {
            Ovrix.LogError($"View already contains mediator: {mediator.mediatorName}");
            return;
        }
        mediator.InitializeNotifier();
        // The mediator is the context, by which RemoveMediator finds this observer again.
        var observer = new Observer(mediator.HandleNotification, mediator);
        foreach (var name in mediator.ListNotificationInterests())
            RegisterObserver(name, observer);
        // By now the mediator can be found and hears its notifications, so OnRegister may rely on
        // both.
        mediator.OnRegister();
    }

    public void RegisterMediatorLater(string name, Action register) => _laterMediators[name] = register;

    public IMediator? RetrieveMediator(string name)
    {
        // Taken out before it runs, so that a lookup of the same name inside the action does not
        // start it again.
        if (_laterMediators.Remove(name, out var register))
            register();
        return _mediatorMap.GetValueOrDefault(name);
    }

    public IMediator? RemoveMediator(string name)
    {
        // A mediator still waiting to be made is just forgotten, and the result is null unless one
        // is registered too.
        _laterMediators.Remove(name);
        if (!_mediatorMap.Remove(name, out var mediator))
            return null;
        // The list is asked for again here, so it must name what it named at registration, or
        // observers stay behind.
        foreach (var interest in mediator.ListNotificationInterests())
            RemoveObserver(interest, mediator);
        mediator.OnRemove();
        return mediator;
    }

    public bool HasMediator(string name) => _mediatorMap.ContainsKey(name) || _laterMediators.ContainsKey(name);

    /// <summary>
    /// Calls no OnRemove, and drops the observers of commands along with those of mediators.
    /// </summary>
    public void RemoveAll()
    {
        _mediatorMap.Clear();
        _laterMediators.Clear();
        _observerMap.Clear();
    }
}
