/*
 * Steps a FrameLoop by hand and checks when waiting routines go on: after frames, after seconds,
 * when a frame has room for work, or when work outside the loop has ended. TestLoop supplies a
 * fake clock, which its Step moves by 0.1 seconds a frame, and collects failures. Waiting routines
 * resume inside Step or BringBack, on the thread of the test.
 */
using Storylamp.Engine.Tests.Harness;

namespace Storylamp.Engine.Tests;

public sealed class FrameLoopTests
{
    private readonly TestLoop _test = new();
    private readonly List<string> _trace = [];

    [Fact]
    public void A_routine_runs_at_once_to_its_first_wait_and_goes_on_frames_later()
    {
        _test.Loop.Start(async () =>
        {
            _trace.Add("start");
            await _test.Loop.Frames(2);
            _trace.Add("later");
        });
        Assert.Equal(["start"], _trace);
        _test.Step();
        Assert.Single(_trace);
        _test.Step();
        Assert.Equal(["start", "later"], _trace);
    }

    [Fact]
    public void Game_time_stands_still_with_the_time_scale_and_real_time_goes_on()
    {
        // Six steps make 0.6 seconds of real time, past the 0.5 that both wait for, while game
        // time stays at 0.
        _test.Loop.TimeScale = 0;
        var scaled = _test.Loop.Seconds(0.5);
        var real = _test.Loop.RealSeconds(0.5);
        _test.Step(times: 6);
        Assert.Equal((false, true), (scaled.IsCompleted, real.IsCompleted));
    }

    [Fact]
    public void A_failed_routine_is_reported_and_a_cancelled_one_is_silent()
    {
        using var cancel = new CancellationTokenSource();
        _test.Loop.Start(async () =>
        {
            await _test.Loop.NextFrame();
            throw new InvalidOperationException("broken");
        });
        _test.Loop.Start(() => _test.Loop.Seconds(9, cancel.Token));
        // Cancelled before the step, so this routine ends without an entry in Failures.
        cancel.Cancel();
        _test.Step();
        Assert.Equal("broken", Assert.Single(_test.Failures).Message);
    }

    /// <summary>
    /// Advancing the clock stands for the cost of a piece. Five of 0.001 fit in one frame; of 0.004
    /// three go into the first and two into the next; one of 0.05 fills a frame by itself but still
    /// gets its turn, so five frames pass.
    /// </summary>
    [Theory]
    [InlineData(0.001, 1)]
    [InlineData(0.004, 2)]
    [InlineData(0.05, 5)]
    public void Pieces_of_work_share_a_frame_as_long_as_they_fit_in(double seconds, int frames)
    {
        var done = 0;
        for (var i = 0; i < 5; i++)
        {
            _test.Loop.Start(async () =>
            {
                await _test.Loop.RoomForWork();
                _test.Clock.Advance(TimeSpan.FromSeconds(seconds));
                done++;
            });
        }
        // One frame before the expected end some work must be left, so a loop that does too much
        // in a frame fails as well.
        _test.Step(times: frames - 1);
        Assert.InRange(done, 0, 4);
        _test.Step();
        Assert.Equal(5, done);
    }

    [Fact]
    public void Work_that_follows_from_other_work_has_its_turn_in_the_same_frame()
    {
        var done = 0;
        _test.Loop.Start(async () =>
        {
            for (; done < 5; done++)
            {
                await _test.Loop.RoomForWork();
                _test.Clock.Advance(TimeSpan.FromSeconds(0.004));
            }
        });
        _test.Step();
        // The third piece begins with 0.008 seconds used and ends at 0.012, after which the fourth
        // has to wait.
        Assert.Equal(3, done);
        _test.Step();
        Assert.Equal(5, done);
    }

    [Fact]
    public void Work_on_another_thread_comes_back_in_the_first_frame_after_its_end()
    {
        var after = 0;
        _test.Loop.Start(async () =>
        {
            await _test.Loop.Outside(() => Task.Delay(1));
            after = Environment.CurrentManagedThreadId;
        });
        // OutsideWork reaches 0 when the task has ended, though its routine goes on only in the
        // step below.
        Assert.True(SpinWait.SpinUntil(() => _test.Loop.OutsideWork == 0, TimeSpan.FromSeconds(10)));
        _test.Step();
        Assert.Equal(Environment.CurrentManagedThreadId, after);
    }

    [Fact]
    public void What_ends_outside_comes_back_in_the_order_in_which_it_was_begun()
    {
        List<string> back = [];
        var slow = new TaskCompletionSource<string>();
        foreach (var work in new[] { slow.Task, Task.FromResult("quick") })
            _test.Loop.Start(async () => back.Add(await _test.Loop.Outside(() => work)));
        // One left means that quick has ended while slow has not, so the order of ending is
        // certain.
        Assert.True(SpinWait.SpinUntil(() => _test.Loop.OutsideWork == 1, TimeSpan.FromSeconds(10)));
        slow.SetResult("slow");
        Assert.True(SpinWait.SpinUntil(() => _test.Loop.OutsideWork == 0, TimeSpan.FromSeconds(10)));
        Assert.Empty(back);
        _test.Loop.Step();
        Assert.Equal(["slow", "quick"], back);
    }

    [Fact]
    public void Whoever_owns_the_loop_can_bring_back_what_has_ended_before_the_next_frame()
    {
        using var ended = new ManualResetEventSlim();
        _test.Loop.OutsideWorkEnded += ended.Set;
        string? back = null;
        _test.Loop.Start(async () => back = await _test.Loop.Outside(() => Task.FromResult("here")));
        Assert.True(ended.Wait(TimeSpan.FromSeconds(10)));
        // BringBack must resume the routine without counting a frame.
        var frame = _test.Loop.FrameCount;
        _test.Loop.BringBack();
        Assert.Equal(("here", frame), (back, _test.Loop.FrameCount));
    }
}
