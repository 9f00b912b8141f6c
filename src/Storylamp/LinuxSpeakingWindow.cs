using System.Runtime.CompilerServices;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Platform;
using Avalonia.Threading;
using Storylamp.Game.Ui;

namespace Storylamp;

/// <summary>
/// The window for the screen readers of Linux. There the toolkit tells of the focus only where a reader has looked already,
/// and gives every panel the name of its class. So all that can be read or pressed stands directly in the window.
/// </summary>
internal sealed class LinuxSpeakingWindow : SpeakingWindow
{
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(0.4);

    private readonly ConditionalWeakTable<Control, SpokenPart> _parts = [];
    private List<AutomationPeer> _told = [];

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
        Dispatcher.UIThread.Post(TellActive, DispatcherPriority.Background);
        // Nothing else tells the readers of what has come or gone without the keyboard.
        var looks = new DispatcherTimer(BetweenLooks, DispatcherPriority.Background, (_, _) => Refresh());
        window.Closed += (_, _) => looks.Stop();
    }

    protected override IReadOnlyList<AutomationPeer> GetChildrenCore() => _told = [.. FindParts()];

    /// <summary>
    /// Readers leave out what is announced by a window of which they do not know that it is the active one, and the toolkit has
    /// told that before they could hear it.
    /// </summary>
    private void TellActive()
    {
        if (Owner is WindowBase { IsActive: true, PlatformImpl: IWindowBaseImpl window })
            (typeof(IWindowBaseImpl).GetProperty("Activated")!.GetValue(window) as Action)?.Invoke();
    }

    private IEnumerable<AutomationPeer> FindParts() => SpokenParts.InFront(Owner).Select(PeerOf);

    private void Refresh()
    {
        if (!FindParts().SequenceEqual(_told))
            InvalidateChildren();
    }

    // Readers are never told that a button can be pressed now. So until then, something else stands for it.
    private AutomationPeer PeerOf(Control control) => control is { Focusable: true, IsEffectivelyEnabled: true } or TextBlock
        ? CreatePeerForElement(control)
        : _parts.GetValue(control, part => new SpokenPart(part));
}
