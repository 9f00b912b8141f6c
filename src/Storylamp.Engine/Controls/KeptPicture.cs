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

    /// <summary>Whether the picture also stands between pixels, as what moves slowly must; it is a little softer then.</summary>
    public static readonly AttachedProperty<bool> GlidesProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("Glides", typeof(KeptPicture));

    static KeptPicture()
    {
        IsKeptProperty.Changed.AddClassHandler<Control>((control, _) => Refresh(control));
        Stage.ScaleProperty.Changed.AddClassHandler<Control>((control, _) => Refresh(control));
    }

    public static void SetIsKept(Control control, bool value) => control.SetValue(IsKeptProperty, value);

    public static bool GetIsKept(Control control) => control.GetValue(IsKeptProperty);

    public static void SetGlides(Control control, bool value) => control.SetValue(GlidesProperty, value);

    public static bool GetGlides(Control control) => control.GetValue(GlidesProperty);

    private static void Refresh(Control control)
    {
        // A cache put in the place of another one would go on showing the other's picture.
        if (GetIsKept(control) && control.CacheMode is BitmapCache cache)
            cache.RenderAtScale = Stage.GetScale(control);
        else if (GetIsKept(control))
            control.CacheMode = new BitmapCache { RenderAtScale = Stage.GetScale(control), SnapsToDevicePixels = !GetGlides(control) };
        else if (control.CacheMode != null)
            control.CacheMode = null;
    }
}
