/*
 * Sends notifications, and has a hook that runs before its owner is used.
 */
namespace Storylamp.Game.Core;

public interface INotifier
{
    void SendNotification(string name, object? body = null, string? type = null);

    void InitializeNotifier();
}
