using Avalonia;
using Avalonia.Controls;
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

    /// <summary>Takes the view off the stage at the end of this frame, and stops what moves it.</summary>
    public static void Destroy(this Control view)
    {
        if (Motion.GetTweens(view) is not { } tweens)
            return;
        tweens.Kill(view);
        tweens.Loop.AtEndOfFrame(() => (view.Parent as Panel)?.Children.Remove(view));
    }
}
