/*
 * Registers mediators with the facade and remembers them, so that one call can remove them all by
 * name.
 */
namespace Storylamp.Game.Core;

public sealed class Mediators(IFacade facade) : Registry<IMediator>(facade)
{
    public void UnregisterAllAndClear() => RemoveAll();

    protected override void Register(IMediator item) => Facade.RegisterMediator(item);

    protected override void Remove(IMediator item) => Facade.RemoveMediator(item.mediatorName);
}
