/*
 * Checks how dragging, tapping and gliding share the pointer between a sideways row and the page
 * around it. The constructor puts a wide button into the row and the row on top of a tall page,
 * adds that to the game's canvas and lets one step pass before a test touches it. Clicks are
 * counted in a field, so a drag that ends as a click is noticed.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

/// <summary>A row that scrolls sideways, on a page that scrolls up and down.</summary>
public sealed class DraggingTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly Button _button = new() { Width = 3000, Height = 300 };
    private readonly ScrollViewer _row;
    private readonly ScrollViewer _page;
    private int _clicks;

    public DraggingTests()
    {
        _game.Screen.Update();
        _button.Click += (_, _) => _clicks++;
        _row = new ScrollViewer
        {
            Content = _button,
            HorizontalScrollBarVisibility = ScrollBarVisibility.Auto,
            VerticalScrollBarVisibility = ScrollBarVisibility.Disabled,
        };
        _page = new ScrollViewer { Content = new StackPanel { Children = { _row, new Border { Height = 3000 } } } };
        _game.Host.Canvas.uiRoot.Children.Add(_page);
        _game.Step();
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The third case moves further sideways than up, 140 against 100, and still scrolls the page.
    /// The first, 300 against 100, is clear enough for the row.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(-300, -100, true)]
    [InlineData(-100, -140, false)]
    [InlineData(-140, -100, false)] // not clearly sideways
    public void The_first_movement_decides_which_of_two_views_scrolls(double x, double y, bool isSideways)
    {
        _game.Screen.Drag(_row, new Vector(x, y));
        Assert.Equal(isSideways, _row.Offset.X > 0);
        Assert.Equal(!isSideways, _page.Offset.Y > 0);
        Assert.Equal(0, _clicks);
    }

    [AvaloniaTheory]
    [InlineData(0)]
    [InlineData(-300)]
    public void A_button_springs_back_when_it_is_let_go_or_dragged_away(double way)
    {
        _game.Screen.Drag(_row, new Vector(0, way));
        _game.RunFor(0.5);
        Assert.Equal(1, Pose.Of(_button.GetVisualChildren().First()).Scale);
    }

    [AvaloniaFact]
    public void A_tap_still_clicks_and_a_released_page_glides_on_and_stops()
    {
        _game.Screen.Tap(_row);
        Assert.Equal(1, _clicks);
        _game.Screen.Drag(_row, new Vector(0, -200));
        var released = _page.Offset.Y;
        _game.RunFor(3);
        // Three seconds are enough for the glide to end, and the further second proves that it
        // has.
        var stopped = _page.Offset.Y;
        Assert.True(stopped > released);
        _game.RunFor(1);
        Assert.Equal(stopped, _page.Offset.Y);
    }

    [AvaloniaFact]
    public void An_item_can_be_brought_to_the_middle()
    {
        // The item goes below the row and the first filler. The second filler gives the page room
        // to scroll, since without it the end of the page would stop the item short of the middle.
        var item = new Border { Height = 100 };
        ((StackPanel)_page.Content!).Children.Insert(2, item);
        ((StackPanel)_page.Content!).Children.Add(new Border { Height = 3000 });
        _game.Step();
        _page.SnapVerticallyOnItem(item);
        // The item's middle lies at 300 + 3000 + 50 = 3350, and half the view is 960, which gives
        // 2390. For the row it would be 150 - 960 = -810, so the page stays at 0.
        Assert.Equal(300 + 3000 + 50 - 1920 / 2, _page.Offset.Y);
        _page.SnapVerticallyOnItem(_row);
        Assert.Equal(0, _page.Offset.Y);
    }

    [AvaloniaFact]
    public void A_page_gives_way_at_its_beginning_and_springs_back()
    {
        PullDown.SetIsEnabled(_page, true);
        var furthest = 0.0;
        // The largest amount is noted during the drag, as the spring has taken it back to 0 by the
        // end. It has to stay below the 300 that the finger moves.
        _page.PropertyChanged += (_, _) => furthest = Math.Max(furthest, PullDown.GetAmount(_page));
        _game.Screen.Drag(_row, new Vector(0, 300));
        Assert.InRange(furthest, 100, 299);
        _game.RunFor(1);
        Assert.Equal((0, 0), (PullDown.GetAmount(_page), _page.Offset.Y));
    }
}
