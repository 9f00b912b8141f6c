/*
 * Checks tweens and sequences on a loop whose time moves only when a test calls Step. Move makes a
 * linear tween of _value, callbacks write their names into _trace, and the tests then compare the
 * value reached and the order of the names.
 */
using Storylamp.Engine.Tests.Harness;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Tests;

public sealed class TweenTests
{
    /// <summary>
    /// The tweener runs on this loop, so the tests depend on no real clock. Each test gets a new
    /// loop, an empty trace and a value of 0.
    /// </summary>
    private readonly TestLoop _test = new();
    private readonly Tweener _tweens;
    private readonly List<string> _trace = [];
    private double _value;

    public TweenTests() => _tweens = new Tweener(_test.Loop);

    [Fact]
    public void A_value_travels_to_its_end_and_then_tells()
    {
        Move(10, 1).OnComplete(() => _trace.Add("done"));
        _test.Step(0.25, 2);
        Assert.Equal(5, _value, 6);
        _test.Step(0.25, 2);
        Assert.Equal(10, _value);
        Assert.Equal(["done"], _trace);
    }

    [Fact]
    public void A_killed_tween_never_calls_back_and_a_completed_one_does_once()
    {
        var target = new object();
        Move(1, 1).On(target).OnComplete(() => _trace.Add("killed"));
        Move(2, 1).Named("window_fade_out").OnComplete(() => _trace.Add("completed"));
        // Both tweens must still be under way here. The 20 steps further down pass their ends,
        // where a second call of "completed" or a late "killed" would show.
        _test.Step();
        _tweens.Kill(target);
        _tweens.Complete("window_fade_out");
        _test.Step(times: 20);
        Assert.Equal(["completed"], _trace);
        Assert.Equal(2, _value);
    }

    [Fact]
    public void A_sequence_plays_its_parts_on_one_time_line()
    {
        // First comes at 0. Join starts together with the move before it, so it ends at 0.1 and
        // that one at 0.2. The interval puts "last" at 0.4, and InsertCallback counts from the
        // start of the sequence, which makes 0.3. Nine steps reach 0.45.
        _tweens.Sequence()
            .AppendCallback(() => _trace.Add("first"))
            .Append(Move(1, 0.2).OnComplete(() => _trace.Add("moved")))
            .Join(Move(1, 0.1).OnComplete(() => _trace.Add("joined")))
            .AppendInterval(0.2)
            .AppendCallback(() => _trace.Add("last"))
            .InsertCallback(0.3, () => _trace.Add("inserted"));
        _test.Step(0.05, 9);
        Assert.Equal(["first", "joined", "moved", "inserted", "last"], _trace);
    }

    [Fact]
    public void A_sequence_can_repeat()
    {
        _tweens.Sequence().Append(Move(1, 0.1)).AppendCallback(() => _trace.Add("beat")).Loop(3).OnComplete(() => _trace.Add("end"));
        // Three rounds of 0.1 take 0.3 seconds, and seven steps make 0.35. OnComplete waits for
        // the last round.
        _test.Step(0.05, 7);
        Assert.Equal(["beat", "beat", "beat", "end"], _trace);
    }

    [Fact]
    public void An_endless_yoyo_swings_until_it_is_killed()
    {
        var swing = Move(1, 0.1).Yoyo();
        // There and back takes 0.2 seconds, so four steps end at 0 and two more at 1. Kill then
        // leaves the value where it is.
        _test.Step(0.05, 4);
        Assert.Equal(0, _value, 6);
        _test.Step(0.05, 2);
        Assert.Equal(1, _value, 6);
        swing.Kill();
        _test.Step();
        Assert.Equal(1, _value, 6);
    }

    [Fact]
    public void Unscaled_tweens_run_while_the_game_stands_still()
    {
        _test.Loop.TimeScale = 0;
        Move(5, 0.1).Unscaled();
        _test.Step();
        Assert.Equal(5, _value);
    }

    [Fact]
    public void Every_easing_begins_at_0_and_ends_at_1()
    {
        Easing[] all = [Ease.Linear, Ease.InSine, Ease.OutSine, Ease.InOutSine, Ease.InQuad, Ease.OutQuad, Ease.InOutQuad,
            Ease.InOutQuart, Ease.OutCubic, Ease.InBack, Ease.OutBack];
        Assert.All(all, easing => Assert.Equal((0, 1), (Math.Round(easing(0), 9), Math.Round(easing(1), 9))));
        // This one must shoot past its end before it comes back to it.
        Assert.True(Ease.OutBack(0.7) > 1);
    }

    private ValueTween Move(double to, double seconds) =>
        _tweens.To(() => _value, value => _value = value, to, seconds).Ease(Ease.Linear);
}
