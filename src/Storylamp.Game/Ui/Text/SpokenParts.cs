using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Storylamp.Game.Ui;

/// <summary>Finds all that can be read or pressed, for who hears the screen; not what is marked as raw, which repeats a name.</summary>
public static class SpokenParts
{
    public static IEnumerable<Control> Of(Visual parent) => Find(parent, isNamed: false);

    /// <summary>Leaves out what lies behind the page in front, as the keyboard does.</summary>
    public static IEnumerable<Control> InFront(Visual root)
    {
        if (root.FindDescendantOfType<CommonCanvas>() is not { } canvas || FrontPage.Find(canvas) is not { Window: not null, Page: var page })
            return Of(root);
        var behind = root.GetVisualDescendants().TakeWhile(control => control != page).ToHashSet();
        return Of(root).Where(control => !behind.Contains(control));
    }

    private static IEnumerable<Control> Find(Visual parent, bool isNamed)
    {
        foreach (var control in InReadingOrder(parent).OfType<Control>()
            .Where(control => control is { IsVisible: true, Opacity: > 0 } && AutomationProperties.GetAccessibilityView(control) != AccessibilityView.Raw))
        {
            // What stands on a button is its name, and an amount has one that says of what; but a button may lie on another one.
            var hasName = control.Focusable || AutomationProperties.GetName(control) != null;
            if (control.Focusable || (!isNamed && (hasName || control is TextBlock { Text.Length: > 0 } or TextBlock { Inlines.Count: > 0 })))
                yield return control;
            foreach (var inner in Find(control, isNamed || hasName))
                yield return inner;
        }
    }

    /// <summary>What is docked at a panel's end, as the buttons below a long text, stands before the rest in it, but is read last.</summary>
    private static IEnumerable<Visual> InReadingOrder(Visual parent)
    {
        var children = parent.GetVisualChildren().ToList();
        if (parent is not DockPanel panel)
            return children;
        var last = children.SkipLast(panel.LastChildFill ? 1 : 0)
            .Where(child => child is Control control && DockPanel.GetDock(control) is (Dock.Right or Dock.Bottom)).Reverse().ToList();
        return children.Except(last).Concat(last);
    }
}
