using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Input.Platform;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>What views often do with their parts.</summary>
public static class UIExtensions
{
    /// <summary>Takes room away at top and bottom; negative values let the control reach beyond its parent.</summary>
    public static void InsertSizeOffsets(this Control control, double top, double bottom) =>
        control.Margin += new Thickness(0, top, 0, bottom);

    /// <summary>Draws the view over its siblings.</summary>
    public static void PutOnTop(this Control view)
    {
        if (view.Parent is Panel parent && parent.Children[^1] != view)
            parent.Children.Move(parent.Children.IndexOf(view), parent.Children.Count - 1);
    }

    /// <summary>Shows one child of the panel and hides the others: one of several looks.</summary>
    public static void ShowOnly(this Panel panel, Control? shown)
    {
        foreach (var child in panel.Children)
            child.IsVisible = child == shown;
    }

    /// <summary>Scrolls so that the item stands in the middle of the view, as far as there is content around it.</summary>
    public static void SnapVerticallyOnItem(this ScrollViewer view, Control item) =>
        view.Offset = new Vector(view.Offset.X, Snap(MiddleIn(view, item).Y, view.Viewport.Height, view.Extent.Height));

    /// <inheritdoc cref="SnapVerticallyOnItem"/>
    public static void SnapHorizontallyOnItem(this ScrollViewer view, Control item) =>
        view.Offset = new Vector(Snap(MiddleIn(view, item).X, view.Viewport.Width, view.Extent.Width), view.Offset.Y);

    /// <summary>Clicks the button that lies under the point, below the sender.</summary>
    /// <param name="sender">What took the tap.</param>
    /// <param name="point">Where, from the sender's corner.</param>
    public static void PassClick(this Control sender, Point point)
    {
        if (TopLevel.GetTopLevel(sender) is not { } root || sender.TranslatePoint(point, root) is not { } place)
            return;
        var beneath = root.GetInputElementsAt(place).OfType<Visual>()
            .FirstOrDefault(visual => visual != sender && !sender.IsVisualAncestorOf(visual));
        beneath?.FindAncestorOfType<Button>(includeSelf: true)?.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
    }

    /// <summary>Puts a text on the system's clipboard; false where there is none.</summary>
    public static async Task<bool> CopyToClipboard(this Visual view, string? text)
    {
        if (TopLevel.GetTopLevel(view)?.Clipboard is not { } clipboard)
            return false;
        await clipboard.SetTextAsync(text);
        return true;
    }

    /// <summary>Takes the view off the stage at the end of this frame, and stops what moves it.</summary>
    public static void Destroy(this Control view)
    {
        if (Motion.GetTweens(view) is not { } tweens)
            return;
        tweens.Kill(view);
        tweens.Loop.AtEndOfFrame(() => (view.Parent as Panel)?.Children.Remove(view));
    }

    /// <summary>The item's middle on the whole content, wherever that is scrolled to.</summary>
    private static Point MiddleIn(ScrollViewer view, Control item) =>
        item.TranslatePoint(new Rect(item.Bounds.Size).Center, (Visual)view.Content!) ?? default;

    private static double Snap(double middle, double viewport, double extent) =>
        Math.Clamp(middle - viewport / 2, 0, Math.Max(0, extent - viewport));
}
