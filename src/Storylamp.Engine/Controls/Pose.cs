using Avalonia;
using Avalonia.Media;

namespace Storylamp.Engine.Controls;

/// <summary>Where a visual is drawn relative to its place in the layout: moved, scaled and turned, without a new layout.</summary>
public sealed class Pose
{
    private static readonly AttachedProperty<Pose?> PoseProperty =
        AvaloniaProperty.RegisterAttached<Visual, Pose?>("Pose", typeof(Pose));

    private readonly MatrixTransform _transform = new();
    private double _x;
    private double _y;
    private double _scaleX = 1;
    private double _scaleY = 1;
    private double _angle;

    private Pose()
    {
    }

    public double X { get => _x; set => Set(ref _x, value); }

    public double Y { get => _y; set => Set(ref _y, value); }

    public double ScaleX { get => _scaleX; set => Set(ref _scaleX, value); }

    public double ScaleY { get => _scaleY; set => Set(ref _scaleY, value); }

    /// <summary>Degrees, clockwise.</summary>
    public double Angle { get => _angle; set => Set(ref _angle, value); }

    public double Scale
    {
        get => _scaleX;
        set
        {
            ScaleX = value;
            ScaleY = value;
        }
    }

    /// <summary>The visual's pose; it gets one that changes nothing when it had none.</summary>
    public static Pose Of(Visual visual)
    {
        if (visual.GetValue(PoseProperty) is { } pose)
            return pose;
        pose = new Pose();
        visual.SetValue(PoseProperty, pose);
        visual.RenderTransform = pose._transform;
        return pose;
    }

    /// <summary>Back to the place in the layout.</summary>
    public void Reset()
    {
        X = Y = Angle = 0;
        Scale = 1;
    }

    private void Set(ref double field, double value)
    {
        if (field == value)
            return;
        field = value;
        _transform.Matrix = Matrix.CreateScale(_scaleX, _scaleY)
            * Matrix.CreateRotation(Matrix.ToRadians(_angle))
            * Matrix.CreateTranslation(_x, _y);
    }
}
