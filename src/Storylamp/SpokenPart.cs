using Avalonia.Automation.Peers;
using Avalonia.Controls;

namespace Storylamp;

/// <summary>Something on the stage whose name says all, as "12 diamonds" does: nobody needs to hear of the "12" in it.</summary>
internal sealed class SpokenPart(Control part) : ControlAutomationPeer(part)
{
    protected override AutomationControlType GetAutomationControlTypeCore() => AutomationControlType.Text;

    protected override IReadOnlyList<AutomationPeer>? GetChildrenCore() => null;
}
