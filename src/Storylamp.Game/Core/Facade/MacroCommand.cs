namespace Storylamp.Game.Core;

/// <summary>Runs its sub-commands in order, with the same notification.</summary>
public abstract class MacroCommand : Notifier, ICommand
{
    private readonly List<ICommand> _subCommands = [];

    /// <remarks>The sub-commands are made here, so a derived class has no fields of its own at that time.</remarks>
    protected MacroCommand(IFacade facade)
        : base(facade)
    {
        InitializeMacroCommand();
    }

    public abstract string executeOnNotification { get; }

    public virtual void Execute(INotification notification)
    {
        // The count is read anew: a sub-command may add others to this very run.
        for (var i = 0; i < _subCommands.Count; i++)
            ExecuteSubCommand(_subCommands[i], notification);
    }

    protected abstract void InitializeMacroCommand();

    protected void AddSubCommand(ICommand command) => _subCommands.Add(command);

    protected virtual void ExecuteSubCommand(ICommand command, INotification notification) => command.Execute(notification);
}
