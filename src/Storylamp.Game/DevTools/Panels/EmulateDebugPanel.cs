/*
 * Causes three kinds of failure: an exception in the button's own handler, one in a task on the
 * game loop, and an error that is only logged.
 */
namespace Storylamp.Game.DevTools;

/// <summary>Makes things go wrong, to see what is reported.</summary>
public sealed class EmulateDebugPanel : DebugPanel
{
    private const string Message = "Test exception. Please ignore.";

    public EmulateDebugPanel(IFacade facade)
        : base("Failures", facade)
    {
        AddButtons(
            ("Exception", () => throw new InvalidOperationException(Message)),
            ("Exception in a second", () => facade.host.Loop.Start(FailLater)),
            ("Error in the log", () => Ovrix.LogError("Test error. Please ignore.")));
    }

    private async Task FailLater()
    {
        // The wait lets the click handler return first; the exception then ends the task that the
        // loop was given.
        await facade.host.Loop.RealSeconds(1);
        throw new InvalidOperationException(Message);
    }
}
