using Avalonia;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// What lies in front: the window, or the page of one, that a tap in the middle of the stage would reach. So keys and taps
/// always agree, and no window has to say that it covers the others.
/// </summary>
/// <param name="Page">The part of the window that is in front; the canvas when there is none.</param>
/// <param name="Window">The window that the page belongs to.</param>
internal readonly record struct FrontPage(Control Page, UIWindow? Window)
{
    public static FrontPage Find(CommonCanvas canvas)
    {
        var hit = TopLevel.GetTopLevel(canvas) is { } root && canvas.TranslatePoint(new Rect(Stage.Units).Center, root) is { } middle
            ? root.InputHitTest(middle, enabledElementsOnly: false) as Visual
            : null;
        var around = hit?.GetSelfAndVisualAncestors().OfType<Control>().TakeWhile(control => control != canvas).ToList() ?? [];
        // A window may hold others as its parts, such as an offer beside its own.
        var page = around.Find(control => control is ClosableWindow) ?? around.FindLast(control => control is UIWindow);
        return new FrontPage(page ?? canvas, page?.FindAncestorOfType<UIWindow>(includeSelf: true));
    }

    /// <summary>What the keyboard can reach: the page's own controls first, then those that lie over it, such as a bar.</summary>
    public List<Control> GetStops(CommonCanvas canvas)
    {
        var page = Page;
        return [.. canvas.GetSelfAndVisualDescendants().OfType<Control>().SkipWhile(control => control != page).Where(IsStop)];
    }

    /// <summary>
    /// Whether a control is there to be read, and the keyboard comes to it only to have it read again. Enter means there what it
    /// means without the ring.
    /// </summary>
    public static bool IsText(Control control) => AutomationProperties.GetControlTypeOverride(control) == AutomationControlType.Text;

    /// <summary>The page's button for the one thing to do there, unless there are several.</summary>
    public Button? FindPrimaryButton() => FindPrimaryButtons() is [var only] ? only : null;

    /// <summary>The first of several equal buttons, none of which is the page's one.</summary>
    public Button? FindFirstOfEquals() => FindPrimaryButtons() is [var first, _] ? first : null;

    /// <summary>What leaves the page without a price: its own button for that, or the back button that lies over it.</summary>
    public Button? FindWayOut(CommonCanvas canvas)
    {
        var own = Window?.wayOut;
        return GetStops(canvas).OfType<Button>().FirstOrDefault(button => button == own || button.Name == "BackButton");
    }

    /// <summary>Shows more of what is too long or too wide for the page.</summary>
    public void Scroll(Vector direction)
    {
        foreach (var view in Page.GetVisualDescendants().OfType<ScrollViewer>().Where(view => view.IsEffectivelyVisible))
        {
            var way = view.FlowDirection == FlowDirection.RightToLeft ? new Vector(-direction.X, direction.Y) : direction;
            var last = view.Offset;
            view.Offset += new Vector(way.X * view.Viewport.Width, way.Y * view.Viewport.Height) / 2;
            if (view.Offset != last)
                return;
        }
    }

    /// <summary>Shows the page's head again, and with it what lies over the page only there.</summary>
    public void ShowHead()
    {
        if (Page.GetVisualDescendants().OfType<ScrollViewer>().FirstOrDefault(view => view.IsEffectivelyVisible) is { } view)
            view.Offset = view.Offset.WithY(0);
    }

    private static bool IsStop(Control control) => control is { Focusable: true, IsEffectivelyVisible: true, IsEffectivelyEnabled: true, Bounds: { Width: > 0, Height: > 0 } }
        && KeyboardNavigation.GetIsTabStop(control)
        && control.GetSelfAndVisualAncestors().OfType<InputElement>().All(element => element.IsHitTestVisible);

    /// <summary>Two at most: who asks wants to know whether there are several.</summary>
    private List<Button> FindPrimaryButtons() =>
        [.. Page.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("primary") && IsStop(button)).Take(2)];
}
