/*
 * Holds the tooltip for derived mediators and destroys it when the mediator is removed.
 */
namespace Storylamp.Game.Ui;

public abstract class UITooltipMediator<T>(T tooltip, string name, IFacade facade) : Mediator(name, facade) where T : UITooltip
{
    protected T Tooltip { get; } = tooltip;

    public override void OnRemove() => Tooltip.Destroy();
}
