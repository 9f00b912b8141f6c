/*
 * Checks how a skeleton turns elapsed time into the matrices and visibility of its pictures. A
 * test names an animation through Play, Hold or Gesture, moves time on with Update, and then
 * transforms a known point by MatrixOf to see where it has got to. The tests work on the figure in
 * Nodding, where the body carries the head and the head carries the hair, so a key on one bone
 * shows in the pictures of the bones below it.
 */
using Avalonia;
using Storylamp.Engine.Records;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Engine.Tests.Skeletons;

public class SkeletonTests
{
    /// <summary>
    /// The expected numbers below are worked out from these keys, so a change here changes them
    /// too. The bones' x and y are pivots, while those in the keys are shifts from rest.
    /// </summary>
    private const string Nodding = """
        {
          "bones": [{"name": "body", "x": 50, "y": 100}, {"name": "head", "parent": "body", "x": 50, "y": 40},
            {"name": "hair", "parent": "head", "x": 50, "y": 40, "swing": 1}],
          "slots": [{"name": "body", "bone": "body"}, {"name": "face", "bone": "head"}, {"name": "curls", "bone": "hair"}, {"name": "lids", "bone": "head", "isHidden": true}],
          "animations": [
            {"name": "lean", "duration": 4, "bones": [{"bone": "body", "keys": [{"time": 0}, {"time": 2, "x": 10}, {"time": 4}]}],
             "slots": [{"slot": "lids", "shown": [1, 1.5]}]},
            {"name": "turn", "duration": 4, "bones": [{"bone": "head", "keys": [{"time": 0, "angle": 90}]}]},
            {"name": "nod", "duration": 1, "bones": [{"bone": "body", "keys": [{"time": 0}, {"time": 0.5, "x": 100}, {"time": 1}]}]},
            {"name": "rise", "duration": 1, "bones": [{"bone": "body", "keys": [{"time": 0}, {"time": 1, "y": -20}]}]},
            {"name": "sink", "duration": 1, "bones": [{"bone": "body", "keys": [{"time": 0}, {"time": 1, "y": 20}]}]},
            {"name": "shake", "duration": 8, "bones": [{"bone": "head", "keys": [{"time": 0, "angle": 30}]}]}
          ]
        }
        """;

    /// <summary>
    /// xUnit creates the class anew for each test case, so no animation or swing is carried over
    /// from one case to the next.
    /// </summary>
    private readonly Skeleton _skeleton = new(RecordJson.Read<SkeletonData>(Nodding)!);

    /// <summary>
    /// Only the body has keys in "lean", yet "face" hangs on the head, so the shift must come down
    /// from the parent. The animation repeats after 4 seconds: 6 seconds is 2 seconds into the
    /// second round, which gives 10 again.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 5)]
    [InlineData(2, 10)]
    [InlineData(3, 5)]
    [InlineData(6, 10)]
    public void A_picture_goes_along_with_the_bone_that_its_own_one_hangs_on(float seconds, double expected)
    {
        _skeleton.Play("lean");
        _skeleton.Update(seconds);
        Assert.Equal(expected, new Point(0, 0).Transform(_skeleton.MatrixOf("face")).X, 3);
    }

    /// <summary>
    /// The point lies 40 above the head's pivot at (50, 40), so a quarter turn brings it to (90,
    /// 40). After 0.2 seconds it is still on its way, and after 0.4 it has arrived.
    /// </summary>
    [Fact]
    public void A_bone_turns_about_its_pivot_and_glides_there_from_the_last_movement()
    {
        _skeleton.Play("lean");
        _skeleton.Update(0.01f);
        Assert.True(_skeleton.Play("turn"));
        _skeleton.Update(0.2f);
        Assert.InRange(new Point(50, 0).Transform(_skeleton.MatrixOf("face")).X, 60, 89);
        _skeleton.Update(0.2f);
        var top = new Point(50, 0).Transform(_skeleton.MatrixOf("face"));
        Assert.Equal((90, 40), (Math.Round(top.X, 3), Math.Round(top.Y, 3)));
    }

    [Fact]
    public void A_figure_holds_itself_as_a_movement_has_ended_until_it_does_so_in_another_way()
    {
        _skeleton.Play("turn");
        Assert.True(_skeleton.Hold("rise"));
        _skeleton.Update(0.2f);
        Assert.InRange(Rise(), 1, 19);
        // Far beyond the 1 second that "rise" lasts, the last key still counts: a held movement
        // does not start again.
        _skeleton.Update(5);
        Assert.Equal(20, Rise(), 3);
        _skeleton.Hold("sink");
        _skeleton.Update(1);
        Assert.Equal(-20, Rise(), 3);

        // Y grows downwards, so the sign is turned: a shift of -20 reads as a rise of 20.
        double Rise() => -new Point(50, 100).Transform(_skeleton.MatrixOf("body")).Y + 100;
    }

    [Fact]
    public void A_gesture_comes_on_top_of_a_movement_and_is_over_by_itself()
    {
        _skeleton.Play("lean");
        _skeleton.Update(1.5f);
        Assert.True(_skeleton.Gesture("nod"));
        // At 2 seconds "lean" gives 10 and the middle of "nod" adds 100. One second later the
        // gesture has run out and "lean" alone gives 5.
        _skeleton.Update(0.5f);
        Assert.Equal(110, new Point(0, 0).Transform(_skeleton.MatrixOf("face")).X, 3);
        _skeleton.Update(1);
        Assert.Equal(5, new Point(0, 0).Transform(_skeleton.MatrixOf("face")).X, 3);
        Assert.False(_skeleton.Gesture("dance"));
    }

    [Fact]
    public void Hair_is_left_behind_swings_past_and_comes_to_rest()
    {
        _skeleton.Play("turn");
        _skeleton.Update(1);
        // Lets the glide into "turn" and any swing from it die away, so that what follows comes
        // from Carry alone.
        _skeleton.Update(10);
        _skeleton.Carry(30);
        _skeleton.Update(0.01f);
        Assert.InRange(Swing(), -0.11, -0.09);
        _skeleton.Update(0.5f);
        Assert.InRange(Swing(), 0.02, 0.09);
        _skeleton.Update(10);
        Assert.Equal(0, Swing(), 3);
        Assert.Equal(_skeleton.MatrixOf("face"), _skeleton.MatrixOf("curls"));
        Assert.Equal(0, _skeleton.SwingOf("face").Swing);

        double Swing() => _skeleton.SwingOf("curls").Swing;
    }

    [Fact]
    public void What_moves_too_little_to_be_seen_need_not_be_drawn()
    {
        var drawn = _skeleton.MatrixOf("face");
        _skeleton.Play("turn");
        _skeleton.Update(0.1f);
        // A square of 2 by 2 around the pivot: even a full quarter turn moves its corners by only
        // 2, which is less than 5. The corner (100, 100) of the large one is about 78 away from
        // the pivot and moves much further.
        var nearPivot = new Rect(49, 39, 2, 2);
        Assert.False(_skeleton.HasMoved("face", nearPivot, drawn, 5));
        Assert.True(_skeleton.HasMoved("face", nearPivot, drawn, 0.1));
        Assert.True(_skeleton.HasMoved("face", new Rect(0, 0, 100, 100), drawn, 5));
    }

    [Fact]
    public void A_hidden_picture_is_seen_only_at_its_times()
    {
        Assert.False(_skeleton.IsShown("lids"));
        _skeleton.Play("lean");
        _skeleton.Update(1.2f);
        Assert.True(_skeleton.IsShown("lids"));
        _skeleton.Update(0.5f);
        Assert.False(_skeleton.IsShown("lids"));
        Assert.False(_skeleton.Play("dance"));
        Assert.Equal("lean", _skeleton.AnimationName);
    }
}
