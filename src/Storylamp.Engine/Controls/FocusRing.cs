using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Storylamp.Engine.Controls;

/// <summary>Shows which control has the keyboard: a light line with a dark one inside, seen on every ground, in the control's own shape.</summary>
public sealed class FocusRing : Control
{
    public static readonly StyledProperty<IBrush?> LightProperty = AvaloniaProperty.Register<FocusRing, IBrush?>(nameof(Light));

    public static readonly StyledProperty<IBrush?> DarkProperty = AvaloniaProperty.Register<FocusRing, IBrush?>(nameof(Dark));

    /// <summary>How far outside the control its ring runs, for those whose words or pictures reach their edges.</summary>
    public static readonly AttachedProperty<double> RoomProperty =
        AvaloniaProperty.RegisterAttached<FocusRing, Control, double>("Room");

    private const double LightWidth = 6;
    private const double DarkWidth = 4;
    private const double PlainRadius = 24;

    public FocusRing() => IsHitTestVisible = false;

    public IBrush? Light { get => GetValue(LightProperty); set => SetValue(LightProperty, value); }

    public IBrush? Dark { get => GetValue(DarkProperty); set => SetValue(DarkProperty, value); }

    public static void SetRoom(Control control, double value) => control.SetValue(RoomProperty, value);

    public static double GetRoom(Control control) => control.GetValue(RoomProperty);

    public override void Render(DrawingContext context)
    {
        var control = AdornerLayer.GetAdornedElement(this) as Control;
        var room = control == null ? 0 : GetRoom(control);
        var radius = (control == null ? PlainRadius : RadiusOf(control)) + room;
        Draw(Light, LightWidth, 0);
        Draw(Dark, DarkWidth, LightWidth);

        void Draw(IBrush? brush, double width, double inset)
        {
            var line = new Rect(Bounds.Size).Deflate(inset + width / 2 - room);
            var corner = Math.Min(Math.Max(radius - inset, LightWidth), Math.Min(line.Width, line.Height) / 2);
            context.DrawRectangle(null, new Pen(brush, width), line, corner, corner);
        }
    }

    /// <summary>The corners of the control's largest ground: a bare button has the shape of what stands on it.</summary>
    private static double RadiusOf(Visual control) => control.GetSelfAndVisualDescendants()
        .Where(part => part.Bounds.Width >= control.Bounds.Width - 1)
        .Select(part => part switch
        {
            Border border => border.CornerRadius.TopLeft,
            TemplatedControl templated => templated.CornerRadius.TopLeft,
            _ => 0,
        })
        .FirstOrDefault(radius => radius > 0, PlainRadius);
}
