using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Rendering.Composition;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Keeps what a control looks like as a picture of its own, drawn anew only when something on it changes. What scrolls by
/// then costs a copy, however much there is on it.
/// </summary>
public static class KeptPicture
{
    /// <summary>Letters and shadows reach so far beyond their control.</summary>
    private const double Room = 12;

    public static readonly AttachedProperty<bool> IsKeptProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsKept", typeof(KeptPicture));

    static KeptPicture()
    {
        IsKeptProperty.Changed.AddClassHandler<Control>((control, _) =>
        {
            Refresh(control);
            if (GetIsKept(control))
            {
                control.AttachedToVisualTree += OnMeasuresChanged;
                control.SizeChanged += OnMeasuresChanged;
            }
            else
            {
                control.AttachedToVisualTree -= OnMeasuresChanged;
                control.SizeChanged -= OnMeasuresChanged;
            }
        });
        Stage.ScaleProperty.Changed.AddClassHandler<Control>((control, _) => Refresh(control));
    }

    public static void SetIsKept(Control control, bool value) => control.SetValue(IsKeptProperty, value);

    public static bool GetIsKept(Control control) => control.GetValue(IsKeptProperty);

    private static void Refresh(Control control)
    {
        if (GetIsKept(control))
        {
            // A cache put in the place of another one would go on showing the other's picture.
            if (control.CacheMode is BitmapCache cache)
                cache.RenderAtScale = Stage.GetScale(control);
            else
                control.CacheMode = new BitmapCache { RenderAtScale = Stage.GetScale(control), SnapsToDevicePixels = true };
            SetRoom(control);
        }
        else if (control.CacheMode != null)
        {
            control.CacheMode = null;
            ElementComposition.SetElementChildVisual(control, null);
        }
    }

    private static void OnMeasuresChanged(object? control, EventArgs e) => SetRoom((Control)control!);

    /// <summary>
    /// Of a kept picture, the drawing library cuts off the part of a pixel with which it ends, and stretches what is left. So there is
    /// empty room around the control, with which the picture has whole pixels only.
    /// </summary>
    private static void SetRoom(Control control)
    {
        var pixels = Stage.PixelsPerUnit(control);
        if (ElementComposition.GetElementVisual(control)?.Compositor is not { } compositor || pixels <= 0)
            return;
        var room = Math.Ceiling(Room * pixels);
        var picture = ElementComposition.GetElementChildVisual(control) is { } before && before.Compositor == compositor ? before : compositor.CreateSolidColorVisual();
        picture.Offset = new Vector3D(-room / pixels, -room / pixels, 0);
        picture.Size = new Vector(Measure(control.Bounds.Width), Measure(control.Bounds.Height));
        ElementComposition.SetElementChildVisual(control, picture);

        // A hair more than whole pixels is not rounded to one pixel less.
        double Measure(double length) => (Math.Ceiling(length * pixels) + (2 * room) + 0.001) / pixels;
    }
}
