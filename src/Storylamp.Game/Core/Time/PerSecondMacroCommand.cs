namespace Storylamp.Game.Core;

/// <summary>Checks that run one after another at each tick; one that fails is reported and does not stop the others.</summary>
public abstract class PerSecondMacroCommand(IFacade facade) : MacroCommand(facade)
{
    public override string executeOnNotification => TickerCommand.OneSecondHasPassed;

    protected override void ExecuteSubCommand(ICommand command, INotification notification) =>
        facade.host.Try(() => command.Execute(notification));
}
