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

    private static readonly AttachedProperty<string?> GatheredProperty =
        AvaloniaProperty.RegisterAttached<Window, TopLevel, string?>("Gathered");

    /// <param name="control">Something on the stage.</param>
    /// <param name="text">What to say; may hold markup.</param>
    public static void Announce(this Control control, string text)
    {
        // What has never been seen yet, as a speaker's first line, does not stand in the window itself.
        if (string.IsNullOrWhiteSpace(text) || GameView.GetFacade(control)?.host is not { } host || TopLevel.GetTopLevel(host.Canvas) is not { } window)
            return;
        var gathered = window.GetValue(GatheredProperty);
        window.SetValue(GatheredProperty, gathered == null ? Markup.Plain(text) : $"{gathered}\n{Markup.Plain(text)}");
        if (gathered != null)
            return;
        host.Loop.Start(async () =>
        {
            await host.Loop.RealSeconds(GatheringSeconds);
            Tell(window);
        });
    }

    private static void Tell(TopLevel window)
    {
        var (last, text) = (AutomationProperties.GetName(window), window.GetValue(GatheredProperty)!);
        window.SetValue(GatheredProperty, null);
        // Who says the same thing twice is heard twice.
        if (text == last)
            text += " ";
        AutomationProperties.SetLiveSetting(window, AutomationLiveSetting.Assertive);
        AutomationProperties.SetName(window, text);
        ControlAutomationPeer.FromElement(window)?.RaisePropertyChangedEvent(AutomationElementIdentifiers.NameProperty, last, text);
    }
}
