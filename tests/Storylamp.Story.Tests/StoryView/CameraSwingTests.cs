/*
 * Checks the sideways and nearing motion that carries the camera over a cut. Aim gives the
 * direction, Update moves the swing on by a frame, and Cut ends one shot and begins the next, in
 * which the swing runs out to rest.
 */
using Avalonia;
using Storylamp.Game.StoryView;

namespace Storylamp.Story.Tests.StoryView;

public sealed class CameraSwingTests
{
    private const double Frame = 1 / 60.0;

    private readonly CameraSwing _swing = new();

    [Theory]
    [InlineData(0.15)]
    [InlineData(0.4)]
    [InlineData(0.9)]
    public void The_next_shot_goes_on_in_the_direction_of_the_last_one_and_about_as_fast(double secondsToCut)
    {
        _swing.Aim = new Vector(1, -1);
        Wait(secondsToCut);
        var (before, nearerBefore) = SpeedNow();
        _swing.Cut();
        var (after, nearerAfter) = SpeedNow();
        // Both ratios must be positive, so the direction is kept over the cut, and the new pace
        // may be 0.8 to 2.5 times the old.
        Assert.InRange(after / before, 0.8, 2.5);
        Assert.InRange(nearerAfter / nearerBefore, 0.8, 2.5);
    }

    [Fact]
    public void It_comes_to_rest_where_the_camera_stands()
    {
        _swing.Aim = new Vector(-1, 1);
        Wait(0.3);
        Assert.True(_swing.X < -5 && _swing.Left < 1);
        _swing.Cut();
        // Never past its end: a camera in good hands.
        var last = _swing.X;
        Assert.True(last > 20);
        for (; _swing.IsMoving; last = _swing.X)
        {
            Wait(Frame);
            // The last position is the upper limit for the next, so X may only fall towards 0 and
            // not swing back.
            Assert.InRange(_swing.X, 0, last);
        }
        Assert.Equal((0, 1), (Math.Round(_swing.X), Math.Round(_swing.Left, 3)));
    }

    [Fact]
    public void A_cut_for_which_it_has_not_set_out_stands_still()
    {
        _swing.Cut();
        Assert.False(_swing.IsMoving);
    }

    private void Wait(double seconds)
    {
        // Stopping at half a frame absorbs rounding in the subtraction: 0.15 seconds make 9
        // updates.
        for (; seconds > Frame / 2; seconds -= Frame)
            _swing.Update(Frame);
    }

    /// <summary>
    /// Measures by moving on one frame, so each call also changes the swing.
    /// </summary>
    private (double Aside, double Nearer) SpeedNow()
    {
        var (x, left) = (_swing.X, _swing.Left);
        Wait(Frame);
        return (_swing.X - x, _swing.Left - left);
    }
}
