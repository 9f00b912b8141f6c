using Avalonia;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>
/// The movement in which a cut happens: the camera sets out for what one sees next while the last words go, and comes to rest
/// only in the next shot, which begins as fast as the last one ends. So both are one look.
/// </summary>
public sealed class CameraSwing
{
    /// <summary>About how long it goes on in a shot whose next one is still being made, and how many times as far as in that one.</summary>
    private const double SecondsToLeave = 0.8;
    private const double LongestWay = 2;

    /// <summary>How long the next shot takes to come to rest.</summary>
    private const double SecondsToRest = 1;

    /// <summary>How far it goes there: aside in units of the picture, and nearer as a share of the view.</summary>
    private const double Aside = 64;
    private const double Nearer = 0.05;

    /// <summary>What is less far from its end is there.</summary>
    private const double Rest = 0.002;

    /// <summary>What goes so much of its way in a second is seen in steps where pictures come slowly.</summary>
    private const double Fast = 0.4;

    private SmoothDamp _aside;
    private SmoothDamp _nearer;

    /// <summary>Where the next shot is: to the right, and nearer, from -1 to 1; 0 for both as long as there will be no cut.</summary>
    public Vector Aim { get; set; }

    /// <summary>Whether it still goes on.</summary>
    public bool IsMoving => Math.Abs(_aside.Value - End.X) + Math.Abs(_nearer.Value - End.Y) > Rest;

    public bool IsFast => Math.Abs(_aside.Velocity) + Math.Abs(_nearer.Velocity) > Fast;

    /// <summary>How far the camera is to the right of where it stands.</summary>
    public double X => _aside.Value * Aside;

    /// <summary>How much of a view is seen.</summary>
    public double Left => 1 - (_nearer.Value * Nearer);

    private Vector End => Aim * LongestWay;

    /// <summary>Shows the next shot, if one was on the way there.</summary>
    public void Cut()
    {
        if (Aim == default)
            return;
        (_aside, _nearer) = (Arrive(Aim.X), Arrive(Aim.Y));
        Aim = default;

        static SmoothDamp Arrive(double aim) => new() { Value = -aim, Velocity = 2 * aim / SecondsToRest };
    }

    public void Update(double seconds)
    {
        var time = Aim == default ? SecondsToRest : SecondsToLeave;
        _aside.MoveTo(End.X, time, seconds);
        _nearer.MoveTo(End.Y, time, seconds);
    }
}
