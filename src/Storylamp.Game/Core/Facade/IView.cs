namespace Storylamp.Game.Core;

public interface IView
{
    void RegisterObserver(string name, IObserver observer);

    void RemoveObserver(string name, object context);

    void NotifyObservers(INotification notification);

    /// <summary>Lets each observer handle it by itself, in the order in which they have joined.</summary>
    void NotifyEach(INotification notification, Action<Action> handle);

    void RegisterMediator(IMediator mediator);

    /// <inheritdoc cref="IFacade.RegisterMediatorLater"/>
    void RegisterMediatorLater(string name, Action register);

    IMediator? RetrieveMediator(string name);

    IMediator? RemoveMediator(string name);

    bool HasMediator(string name);

    void RemoveAll();
}
