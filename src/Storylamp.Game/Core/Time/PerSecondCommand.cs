namespace Storylamp.Game.Core;

/// <summary>
/// Looks each second whether something is due. Every class derived from this one does so by itself; it stands beside its feature,
/// and its constructor takes the facade.
/// </summary>
public abstract class PerSecondCommand(IFacade facade) : SimpleCommand(facade)
{
    public sealed override string executeOnNotification =>
        throw new NotSupportedException($"{GetType().Name} runs only as a part of another command.");
}
