using Avalonia;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Storylamp;

/// <summary>
/// The window for the screen readers of Linux. There the toolkit tells of the focus only where a reader has looked already,
/// and gives every panel the name of its class. So all that can be read or pressed stands directly in the window.
/// </summary>
internal sealed class LinuxSpeakingWindow : SpeakingWindow
{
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

    protected override IReadOnlyList<AutomationPeer> GetChildrenCore() =>
        [.. FindSpoken(Owner, isNamed: false).Select(CreatePeerForElement)];

    private static IEnumerable<Control> FindSpoken(Visual parent, bool isNamed)
    {
        foreach (var control in parent.GetVisualChildren().OfType<Control>().Where(control => control.IsVisible))
        {
            // What stands on a button is its name, and an amount has one that says of what; but a button may lie on another one.
            var hasName = control.Focusable || AutomationProperties.GetName(control) != null;
            if (control.Focusable || (!isNamed && (hasName || control is TextBlock { Text.Length: > 0 } or TextBlock { Inlines.Count: > 0 })))
                yield return control;
            foreach (var inner in FindSpoken(control, isNamed || hasName))
                yield return inner;
        }
    }
}
