using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;

namespace Storylamp;

/// <summary>The window for screen readers: it is called by what was announced last, else by its title.</summary>
internal class SpeakingWindow(Window window) : WindowAutomationPeer(window)
{
    protected override string? GetNameCore() => AutomationProperties.GetName(Owner) ?? base.GetNameCore();
}
