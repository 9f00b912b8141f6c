/*
 * Ties commands to notification names, under which they are registered, executed and removed.
 */
namespace Storylamp.Game.Core;

public interface IController
{
    void RegisterCommand(string name, ICommand command);

    void ExecuteCommand(INotification notification);

    void RemoveCommand(string name);

    bool HasCommand(string name);

    void RemoveAll();
}
