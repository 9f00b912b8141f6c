using System.Runtime.CompilerServices;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp;

/// <summary>
/// The window for the screen readers of Linux. There the toolkit tells of the focus only where a reader has looked already,
/// and gives every panel the name of its class. So all that can be read or pressed stands directly in the window.
/// </summary>
internal sealed class LinuxSpeakingWindow : SpeakingWindow
{
    private readonly ConditionalWeakTable<Control, SpokenPart> _parts = [];

    // The toolkit listens later than this, and so finds what has the focus among the children, also if it has just come.
    public LinuxSpeakingWindow(Window window)
        : base(window)
    {
        FocusChanged += (_, _) => InvalidateChildren();
        // What was just told can also be found and read again.
        window.PropertyChanged += (_, change) =>
        {
            if (change.Property == AutomationProperties.NameProperty)
                InvalidateChildren();
        };
    }

    protected override IReadOnlyList<AutomationPeer> GetChildrenCore() => [.. SpokenParts.Of(Owner).Select(PeerOf)];

    private AutomationPeer PeerOf(Control control) => control.Focusable || control is TextBlock
        ? CreatePeerForElement(control)
        : _parts.GetValue(control, part => new SpokenPart(part));
}
