/*
 * Maps each notification name to one command and lets the view trigger it: the observer added for
 * a name looks up the command when the notification arrives.
 */
namespace Storylamp.Game.Core;

public sealed class Controller(IView view) : IController
{
    private readonly Dictionary<string, ICommand> _commandMap = [];

    public void RegisterCommand(string name, ICommand command)
    {
        // A later command for the same name just replaces the earlier one; a second observer would
        // run it twice.
        if (!_commandMap.ContainsKey(name))
            view.RegisterObserver(name, new Observer(ExecuteCommand, this));
        _commandMap[name] = command;
    }

    public void ExecuteCommand(INotification notification)
    {
        // A delivery under way keeps its list of observers, so this can be reached after the
        // command was removed.
        if (!_commandMap.TryGetValue(notification.name, out var command))
            return;
        command.InitializeNotifier();
        command.Execute(notification);
    }

    public void RemoveCommand(string name)
    {
        if (_commandMap.Remove(name))
            view.RemoveObserver(name, this);
    }

    public bool HasCommand(string name) => _commandMap.ContainsKey(name);

    public void RemoveAll() => _commandMap.Clear();
}
