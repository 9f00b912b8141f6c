/*
 * Switches the performance readouts by notifications, which UIFpsCounterMediator turns into
 * visibility, and describes the machine, the system and the commit.
 */
using System.Reflection;
using System.Runtime.InteropServices;

namespace Storylamp.Game.DevTools;

/// <summary>What the game runs on, and how well.</summary>
public sealed class FpsCounterDebugPanel : DebugPanel
{
    public FpsCounterDebugPanel(IFacade facade)
        : base("Performance and device", facade)
    {
        // Off at first, as the monitor's badges start hidden.
        AddSwitch("Frame rate", false, isOn => facade.SendNotification(UIFpsCounterMediator.SetFpsVisible, isOn));
        AddSwitch("Memory", false, isOn => facade.SendNotification(UIFpsCounterMediator.SetMemoryVisible, isOn));
        var device = $"{Environment.MachineName}\n{RuntimeInformation.OSArchitecture}, {Environment.ProcessorCount} processors\n"
            + RuntimeInformation.OSDescription;
        AddText(() => device);
        // A version without a plus sign splits into one part, so FindCommit gives null and the
        // line is left out.
        if (FindCommit() is { } commit)
            AddText(() => "Commit " + commit);
    }

    /// <summary>The build writes the commit behind the program's version: "1.2.0+4f6c2f1e".</summary>
    private static string? FindCommit() => Assembly.GetEntryAssembly()
        ?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+').ElementAtOrDefault(1);
}
