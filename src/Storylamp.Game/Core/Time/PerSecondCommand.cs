namespace Storylamp.Game.Core;

/// <summary>One check of the <see cref="PerSecondMacroCommand"/>; it never stands alone.</summary>
public abstract class PerSecondCommand(IFacade facade) : SimpleCommand(facade)
{
    public sealed override string executeOnNotification =>
        throw new NotSupportedException($"{GetType().Name} runs only as a part of another command.");
}
