namespace Storylamp.Game.Core;

public interface IView
{
    void RegisterObserver(string name, IObserver observer);

    void RemoveObserver(string name, object context);

    void NotifyObservers(INotification notification);

    void RegisterMediator(IMediator mediator);

    IMediator? RetrieveMediator(string name);

    IMediator? RemoveMediator(string name);

    bool HasMediator(string name);

    void RemoveAll();
}
