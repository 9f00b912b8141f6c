namespace Storylamp.Game.Core;

/// <summary>Glue between a view and the game, found by its registered name; hears the notifications that it lists.</summary>
public interface IMediator
{
    string mediatorName { get; }

    void InitializeNotifier();

    IReadOnlyList<string> ListNotificationInterests();

    void HandleNotification(INotification notification);

    void OnRegister();

    void OnRemove();
}
