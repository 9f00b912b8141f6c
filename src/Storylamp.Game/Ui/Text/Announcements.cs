using Avalonia;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// Tells who hears the screen what happens without the keyboard's doing, such as a line that begins. The window itself is
/// the live region: its name is the one that screen readers speak on every system as soon as it changes.
/// </summary>
public static class Announcements
{
    /// <summary>Each announcement cuts off the one before it, so those of one moment are told together.</summary>
    private const double GatheringSeconds = 0.25;

    /// <summary>How long what leads up to a line waits for it.</summary>
    private const double PatienceSeconds = 2;

    private static readonly AttachedProperty<List<string>?> GatheredProperty =
        AvaloniaProperty.RegisterAttached<Window, TopLevel, List<string>?>("Gathered");

    /// <param name="control">Something on the stage.</param>
    /// <param name="text">What to say; may hold markup.</param>
    public static void Announce(this Control control, string text) => Announce(control, text, GatheringSeconds);

    /// <summary>Says what would be cut off by what comes soon, such as a place before its first line: both are told together.</summary>
    /// <inheritdoc cref="Announce(Control, string)"/>
    public static void AnnounceWithNext(this Control control, string text) => Announce(control, text, PatienceSeconds);

    private static void Announce(Control control, string text, double wait)
    {
        // What has never been seen yet, as a speaker's first line, does not stand in the window itself.
        if (string.IsNullOrWhiteSpace(text) || GameView.GetFacade(control)?.host is not { } host || TopLevel.GetTopLevel(host.Canvas) is not { } window)
            return;
        var gathered = window.GetValue(GatheredProperty) ?? [];
        gathered.Add(Markup.Plain(text));
        window.SetValue(GatheredProperty, gathered);
        host.Loop.Start(async () =>
        {
            await host.Loop.RealSeconds(wait);
            if (window.GetValue(GatheredProperty) == gathered)
                Tell(window, string.Join('\n', gathered));
        });
    }

    private static void Tell(TopLevel window, string text)
    {
        var last = AutomationProperties.GetName(window);
        window.SetValue(GatheredProperty, null);
        // Who says the same thing twice is heard twice.
        if (text == last)
            text += " ";
        AutomationProperties.SetLiveSetting(window, AutomationLiveSetting.Assertive);
        AutomationProperties.SetName(window, text);
        ControlAutomationPeer.FromElement(window)?.RaisePropertyChangedEvent(AutomationElementIdentifiers.NameProperty, last, text);
    }
}
