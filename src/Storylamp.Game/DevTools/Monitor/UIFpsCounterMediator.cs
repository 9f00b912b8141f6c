/*
 * Ties two notifications, each carrying a bool, to the visibility of the performance monitor's
 * badges, so that a sender needs no reference to the monitor.
 */
namespace Storylamp.Game.DevTools;

/// <summary>Shows and hides the two lines of the performance monitor.</summary>
public sealed class UIFpsCounterMediator : Mediator
{
    public const string Name = "UIFpsCounterMediator";
    public const string SetFpsVisible = "SetFpsVisible";
    public const string SetMemoryVisible = "SetMemoryVisible";

    public UIFpsCounterMediator(PerformanceMonitor monitor, IFacade facade)
        : base(Name, facade)
    {
        On<bool>(SetFpsVisible, monitor.SetFpsVisible);
        On<bool>(SetMemoryVisible, monitor.SetMemoryVisible);
    }
}
