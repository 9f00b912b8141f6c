/*
 * Joins a model for proxies, a view for mediators and observers, and a controller for commands,
 * and passes calls on to them. A notification goes first to the observers in _heardAtOnce; then
 * either the joint change holds it back or the main view delivers it to mediators and commands, in
 * the order in which they joined.
 */
namespace Storylamp.Game.Core;

public sealed class Facade : IFacade
{
    private static Facade? _instance;

    private readonly Model _model = new();
    private readonly View _view = new();
    /// <summary>
    /// A second view, used for its observers alone, so that these hear a notification first and
    /// even when the main view has to wait.
    /// </summary>
    private readonly View _heardAtOnce = new();
    private readonly Controller _controller;
    private readonly JointChange _change;

    /// <summary>Makes a facade of its own, as a test does; a running game uses <see cref="GetInstance"/>.</summary>
    public Facade(GameHost host)
    {
        this.host = host;
        // The controller observes the main view, so commands are held back during a joint change
        // just as mediators are.
        _controller = new Controller(_view);
        _change = new JointChange(host, _view);
    }

    public GameHost host { get; }

    /// <summary>The process's own facade. The first call makes it, on the given host or on the player's own data folder.</summary>
    public static Facade GetInstance(GameHost? host = null) => _instance ??= new Facade(host ?? new GameHost());

    public static bool HasInstance() => _instance != null;

    public void InitializeNotifier()
    {
    }

    public void RegisterProxy(IProxy proxy) => _model.RegisterProxy(proxy);

    public IProxy? GetProxy(string name) => _model.RetrieveProxy(name);

    /// <summary>
    /// A missing name gives null, but a proxy of another type makes the cast throw.
    /// </summary>
    public T? GetProxy<T>(string name) where T : class, IProxy => (T?)GetProxy(name);

    /// <summary>
    /// The result is a new list, so proxies may come and go while a caller walks through it.
    /// </summary>
    public IReadOnlyList<T> GetProxies<T>() => [.. _model.Proxies.OfType<T>()];

    public IProxy? RemoveProxy(string name) => _model.RemoveProxy(name);

    public bool HasProxy(string name) => _model.HasProxy(name);

    public void RegisterCommand(ICommand command) => _controller.RegisterCommand(command.executeOnNotification, command);

    public void RemoveCommand(ICommand command) => _controller.RemoveCommand(command.executeOnNotification);

    public bool HasCommand(string notificationName) => _controller.HasCommand(notificationName);

    public void RegisterMediator(IMediator mediator) => _view.RegisterMediator(mediator);

    public void RegisterMediatorLater(string name, Action register) => _view.RegisterMediatorLater(name, register);

    public IMediator? GetMediator(string name) => _view.RetrieveMediator(name);

    public IMediator? RemoveMediator(string name) => _view.RemoveMediator(name);

    public bool HasMediator(string name) => _view.HasMediator(name);

    public void SendNotification(string name, object? body = null, string? type = null) =>
        NotifyObservers(new Notification(name, body, type));

    public void NotifyObservers(INotification notification)
    {
        _heardAtOnce.NotifyObservers(notification);
        // True means that the change has taken the notification, so delivering it here as well
        // would make observers handle it twice.
        if (!_change.TryHold(notification))
            _view.NotifyObservers(notification);
    }

    /// <summary>
    /// The handler is also its own context, as an observer needs one; the facade offers no removal
    /// but Clear.
    /// </summary>
    public void HearAtOnce(string notificationName, Action<INotification> handle) =>
        _heardAtOnce.RegisterObserver(notificationName, new Observer(handle, handle));

    public void Announce(string name)
    {
        var notification = new Notification(name);
        _heardAtOnce.NotifyObservers(notification);
        // The host's Try wraps each observer of the main view separately, which keeps one
        // exception from ending the round. The handlers called above are not wrapped.
        if (!_change.TryHold(notification))
            _view.NotifyEach(notification, host.Try);
    }

    public T ChangeTogether<T>(Func<T> change) => _change.Make(change);

    /// <summary>Forgets everything that is registered, without a word to it.</summary>
    public void Clear()
    {
        // Neither OnRemove of proxies nor that of mediators runs. The controller's map must go
        // together with the view's observers, since it adds an observer only for names it does not
        // know.
        _model.RemoveAll();
        _view.RemoveAll();
        _heardAtOnce.RemoveAll();
        _controller.RemoveAll();
    }
}
