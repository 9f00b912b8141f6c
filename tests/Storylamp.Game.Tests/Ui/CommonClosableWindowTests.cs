/*
 * Takes a closable window through fades and slides and checks its look, its state and its
 * callbacks at set moments. The constructor puts the window on the canvas and runs a frame, so
 * that animations start from a window in place. Callbacks write into a shared list, which shows
 * whether they came, and how often. Values read straight after a call are those set at once, while
 * the rest needs game time to pass.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Tests.Ui;

public sealed class CommonClosableWindowTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ProbeWindow _window = new();
    private readonly List<string> _calls = [];

    public CommonClosableWindowTests()
    {
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.Add(_window);
        _game.Step();
    }

    private Visual Content => _window.closable.Child!;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_fade_in_ends_full_size_over_a_shade_and_then_calls_back()
    {
        _window.closable.FadeIn(() => _calls.Add("shown"));
        // The starting look is set by the call itself, before any frame, so the window never
        // flashes up at full size.
        Assert.Equal((0, 0.8), (Content.Opacity, Pose.Of(Content).ScaleY));
        Assert.False(_window.closable.ShowingNow);
        _game.RunFor(0.3);
        Assert.Equal(["shown"], _calls);
        Assert.Equal((1, 1, 0.7), (Content.Opacity, Pose.Of(Content).ScaleY, _window.closable.shading!.Opacity));
        Assert.True(_window.closable.ShowingNow);
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_fade_out_hides_the_window_and_calls_back_once(bool isShaded)
    {
        _window.closable.IsShaded = isShaded;
        _window.closable.FadeIn();
        _game.RunFor(0.3);
        // The window has to be shown in full first, with and without its shade, and the exact list
        // below proves a single callback.
        _window.closable.FadeOut(false, () => _calls.Add("hidden"));
        Assert.Empty(_calls);
        _game.RunFor(0.5);
        Assert.Equal(["hidden"], _calls);
        Assert.False(_window.IsVisible);
    }

    [AvaloniaFact]
    public void A_fade_in_during_a_fade_out_keeps_the_window_and_drops_the_old_callback()
    {
        _window.closable.FadeOut(false, () => _calls.Add("hidden"));
        _game.RunFor(0.1);
        _window.closable.FadeIn();
        // A full second is longer than the fade-out takes, so the old callback would have come by
        // now had it survived.
        _game.RunFor(1);
        Assert.Empty(_calls);
        Assert.True(_window.closable.ShowingNow);
    }

    [AvaloniaFact]
    public void Completing_all_fade_outs_hides_a_window_caught_in_one()
    {
        _window.closable.FadeOut(false, () => _calls.Add("hidden"));
        _game.Step();
        // Completing by the tween's id finishes the fade-out within this call: the callback has
        // run and the window is hidden without another frame.
        _game.Host.Tweens.Complete("window_fade_out");
        Assert.Equal(["hidden"], _calls);
        Assert.False(_window.IsVisible);
    }

    [AvaloniaFact]
    public void A_slide_comes_in_from_the_right_in_its_time_also_while_the_game_stands_still()
    {
        // With the time scale at 0, the slide can only finish if it runs on unscaled time.
        _game.Host.Loop.TimeScale = 0;
        _window.closable.SlideIn(() => _calls.Add("shown"), new Vector(-1, 0));
        // Moving in direction -1 means starting one width, 1080, to the right. The slide is
        // unfinished at 0.4 seconds and done by 0.5.
        Assert.Equal(1080, Pose.Of(Content).X);
        _game.RunFor(0.4);
        Assert.Empty(_calls);
        _game.RunFor(0.1);
        Assert.Equal(["shown"], _calls);
        Assert.Equal(0, Pose.Of(Content).X);
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_window_that_is_going_away_takes_no_more_taps(bool isSliding)
    {
        _window.closable.FadeInWithoutAnimation();
        if (isSliding)
            _window.closable.SlideOut(withAnimation: true);
        else
            _window.closable.FadeOut();
        // No time has passed since the call, so the window still counts as showing, yet its
        // content has already stopped taking taps.
        Assert.True(_window.closable.ShowingNow);
        Assert.False(((Avalonia.Input.InputElement)Content).IsHitTestVisible);
    }

    [AvaloniaFact]
    public void A_slide_out_without_animation_is_done_at_once()
    {
        _window.closable.SlideOut(withAnimation: false);
        // Position and visibility are final without a frame, the content resting where an animated
        // slide in would begin.
        Assert.Equal(1080, Pose.Of(Content).X);
        Assert.False(_window.IsVisible);
    }
}
