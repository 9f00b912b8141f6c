using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Keeps what a control looks like as a picture of its own, drawn anew only when something on it changes. What scrolls by
/// then costs a copy, however much there is on it.
/// </summary>
public static class KeptPicture
{
    public static readonly AttachedProperty<bool> IsKeptProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsKept", typeof(KeptPicture));

    static KeptPicture()
    {
        IsKeptProperty.Changed.AddClassHandler<Control>((control, _) => Refresh(control));
        Stage.ScaleProperty.Changed.AddClassHandler<Control>((control, _) => Refresh(control));
    }

    public static void SetIsKept(Control control, bool value) => control.SetValue(IsKeptProperty, value);

    public static bool GetIsKept(Control control) => control.GetValue(IsKeptProperty);

    private static void Refresh(Control control)
    {
        // A cache put in the place of another one would go on showing the other's picture.
        if (GetIsKept(control) && control.CacheMode is BitmapCache cache)
            cache.RenderAtScale = Stage.GetScale(control);
        else if (GetIsKept(control))
            control.CacheMode = new BitmapCache { RenderAtScale = Stage.GetScale(control), SnapsToDevicePixels = true };
        else if (control.CacheMode != null)
            control.CacheMode = null;
    }
}
