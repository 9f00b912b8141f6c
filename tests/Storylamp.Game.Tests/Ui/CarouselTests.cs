/*
 * Drives the carousel through its own methods and through simulated drags, then reads back panel
 * positions, the target panel and the central one. Fill adds empty panels and runs one frame,
 * after which their places can be read. Movement is animated, so tests let game time pass before
 * checking where a panel came to rest.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Carousel = Storylamp.Engine.Controls.Carousel;

namespace Storylamp.Game.Tests.Ui;

public sealed class CarouselTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly Carousel _carousel = new() { Width = 1000, Height = 600 };

    public CarouselTests()
    {
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.Add(_carousel);
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Panels_stand_side_by_side_and_the_target_comes_to_the_middle()
    {
        var panels = Fill(3);
        // Panels are 1000 wide and 1050 apart, which leaves a gap of 50.
        Assert.Equal([0, 1050, 2100], panels.Select(panel => Pose.Of(panel).X));
        _carousel.MoveToPanel(2, instant: false);
        _game.RunFor(1);
        Assert.Equal(0, Pose.Of(panels[2]).X, 1);
        Assert.False(panels[0].IsVisible);
    }

    [AvaloniaFact]
    public void A_panel_with_an_unknown_place_comes_first()
    {
        Fill(2);
        var last = new Border();
        var first = new Border();
        _carousel.Add(last, 2);
        // Place 9 lies beyond the three panels present, so the panel goes to the front and pushes
        // the others on: the one added at 2 ends at 3, and 3 * 1050 = 3150.
        _carousel.Add(first, 9);
        _game.Step();
        Assert.Equal((0, 3150), (Pose.Of(first).X, Pose.Of(last).X));
    }

    [AvaloniaFact]
    public void A_locked_one_stays_and_says_that_it_was_dragged()
    {
        Fill(2);
        var refusals = 0;
        _carousel.isLocked = true;
        _carousel.onRefused += () => refusals++;
        _game.Screen.Drag(_carousel, new Vector(-700, 0));
        _game.RunFor(1);
        // The target is unchanged, the drag was refused exactly once, and a locked carousel shows
        // no dots although it has two panels.
        Assert.Equal((0, 1, 0), (_carousel.targetPanelId, refusals, _carousel.Dots.Count));
    }

    [AvaloniaFact]
    public void What_has_the_keyboard_stays_in_sight()
    {
        Fill(1);
        var offer = new Button { Width = 900, Height = 500 };
        _carousel.Add(offer, 1);
        var touches = 0;
        _carousel.onUserInteractionStarted += () => touches++;
        _carousel.MoveToPanel(1, instant: false);
        // Moves the button partly into view first, as panels out of sight are hidden and a hidden
        // control cannot take focus. Focus then overrides the way back to panel 0 and counts as
        // one touch by the user.
        _game.RunFor(0.1);
        _carousel.MoveToPanel(0, instant: false);
        offer.Focus(NavigationMethod.Tab);
        _game.RunFor(1);
        Assert.Equal((1, 1), (_carousel.CentralPanelId, touches));
    }

    /// <summary>
    /// Both distance and speed count: 300 in 30 steps is 10 a step and falls back, while 200 in 3
    /// steps is about 67 a step and moves on.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(-300, 30, 0)] // barely moved, and slowly
    [InlineData(-700, 60, 1)] // past the middle
    [InlineData(-200, 3, 1)] // a swipe
    [InlineData(-2500, 30, 1)] // over several panels: still one at a time
    [InlineData(300, 5, 0)] // before the first panel there is none
    public void A_drag_ends_at_a_panel(double way, int steps, int expected)
    {
        Fill(4);
        _game.Screen.Drag(_carousel, new Vector(way, 0), steps);
        _game.RunFor(1);
        // The target is where the carousel is heading, the central panel where it has arrived;
        // after a second they must agree.
        Assert.Equal(expected, _carousel.targetPanelId);
        Assert.Equal(expected, _carousel.CentralPanelId);
    }

    [AvaloniaFact]
    public void A_single_panel_stands_still_and_a_second_one_gets_it_going()
    {
        var only = Fill(1)[0];
        _game.Screen.Drag(_carousel, new Vector(-400, 0));
        _game.RunFor(0.5);
        // A lone panel does not move even under a drag.
        Assert.Equal(0, Pose.Of(only).X);
        _carousel.Add(new Border(), 1);
        _carousel.MoveToPanel(1, instant: false);
        _game.RunFor(1);
        Assert.Equal(-1050, Pose.Of(only).X, 1);
    }

    [AvaloniaFact]
    public void Removing_the_last_panel_moves_to_the_new_last_one()
    {
        var panels = Fill(3);
        _carousel.MoveToPanel(2, instant: true);
        _carousel.Remove(panels[2]);
        // Index 2 no longer exists after the removal, so the target drops to 1 at once, without a
        // frame in between.
        Assert.Equal(1, _carousel.targetPanelId);
    }

    private List<Border> Fill(int count)
    {
        var panels = Enumerable.Range(0, count).Select(_ => new Border()).ToList();
        // Reads the count before each addition, so every panel is appended at the end.
        panels.ForEach(panel => _carousel.Add(panel, _carousel.PanelsCount));
        _game.Step();
        return panels;
    }
}
