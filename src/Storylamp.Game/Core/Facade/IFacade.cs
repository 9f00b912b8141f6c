namespace Storylamp.Game.Core;

/// <summary>
/// The one meeting point of the game: proxies and mediators by name, and notifications, which every observer has
/// handled when <see cref="INotifier.SendNotification"/> returns. Main thread only.
/// </summary>
public interface IFacade : INotifier
{
    /// <summary>What the game runs on: time, files, the window.</summary>
    GameHost host { get; }

    void RegisterProxy(IProxy proxy);

    IProxy? GetProxy(string name);

    T? GetProxy<T>(string name) where T : class, IProxy;

    /// <summary>All of a kind that are registered now.</summary>
    IReadOnlyList<T> GetProxies<T>();

    IProxy? RemoveProxy(string name);

    bool HasProxy(string name);

    void RegisterCommand(ICommand command);

    void RemoveCommand(ICommand command);

    bool HasCommand(string notificationName);

    void RegisterMediator(IMediator mediator);

    /// <summary>
    /// Has a mediator made and registered when somebody first asks for it. To everybody else it is there from now on, but until
    /// then it hears nothing.
    /// </summary>
    void RegisterMediatorLater(string name, Action register);

    IMediator? GetMediator(string name);

    IMediator? RemoveMediator(string name);

    bool HasMediator(string name);

    void NotifyObservers(INotification notification);

    /// <summary>
    /// Hears a notification before everybody else, and also in the middle of a change of records: what the handler saves is a
    /// part of that change.
    /// </summary>
    void HearAtOnce(string notificationName, Action<INotification> handle);

    /// <summary>
    /// Tells of a moment at which many features do something of their own. One that fails is reported, and the others hear of it
    /// all the same.
    /// </summary>
    void Announce(string name);

    /// <summary>
    /// Changes several records all or not at all, whatever the moment of a kill: what is saved in the action reaches the disk
    /// together. Notifications sent in it go out afterwards, in their order, so nothing in it may wait for what a command
    /// does. If the action fails, the records are as they were, also in memory. Used inside another one, it belongs to that.
    /// </summary>
    T ChangeTogether<T>(Func<T> change);
}
