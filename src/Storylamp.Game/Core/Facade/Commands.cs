/*
 * Registers commands with the facade and remembers them, so that one call can remove them all.
 */
namespace Storylamp.Game.Core;

public sealed class Commands(IFacade facade) : Registry<ICommand>(facade)
{
    public void RemoveAllAndClear() => RemoveAll();

    protected override void Register(ICommand item) => Facade.RegisterCommand(item);

    protected override void Remove(ICommand item) => Facade.RemoveCommand(item);
}
