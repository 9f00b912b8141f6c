/*
 * Checks separate widgets and helpers of the interface: the arithmetic of a timer ring and a
 * spinner, the cutting of a stretched mask, which addresses may be opened, and how buttons and
 * switches look and react. Plain calculations are called directly. Tests that need styles, layout
 * or input first update the screen, then add a control to uiRoot and step or tap.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class WidgetTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The expected shares fit 0.075 + 0.85 * value, with the value first held between 0 and 1. An
    /// inverted ring takes 1 - value, so 0.25 becomes 0.75 and gives 0.075 + 0.6375 = 0.7125.
    /// </summary>
    [Theory]
    [InlineData(0.5, false, 0.5)]
    [InlineData(1.2, false, 0.925)]
    [InlineData(-0.1, false, 0.075)]
    [InlineData(0.25, true, 0.7125)]
    public void A_timer_ring_leaves_room_at_its_ends(double value, bool inverted, double expected) =>
        Assert.Equal(expected, TimerFillImage.ShareOfCircle(value, inverted), 9);

    [Fact]
    public void A_wave_of_brightness_runs_along_the_spinner()
    {
        double[] expected = [0.5, 0.26, 0.079, 0.0013];
        // The tolerance is 5% of each expected value, because one fixed tolerance wide enough for
        // 0.5 would say nothing about 0.0013.
        for (var bar = 0; bar < expected.Length; bar++)
            Assert.Equal(expected[bar], LoadingSpinner.AlphaOf(bar, 0), tolerance: expected[bar] * 0.05);
    }

    [AvaloniaFact]
    public void A_countdown_of_years_has_room_in_its_badge()
    {
        var button = new UIBookPassButton { HorizontalAlignment = HorizontalAlignment.Left };
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.Add(button);
        // 2000 days are 48000 hours, and the badge shows them as hours without a part for days.
        button.RefreshTimer(TimeSpan.FromDays(2000), isActive: false);
        _game.RunFor(0.1);
        var text = button.GetVisualDescendants().OfType<TextBlock>().Single();
        Assert.Equal("48000:00:00", text.Text);
        // Compares the width the text takes with the width it was given, with one unit of slack,
        // so a text that is cut off or spills over fails.
        Assert.InRange(text.TextLayout.Width, 0, text.Bounds.Width + 1);
    }

    /// <summary>
    /// In these cases https passes for a foreign host, while plain http needs both the host and the
    /// port of OwnServer: port 6060 or a neighbouring address is refused. Null, a file address and
    /// text that is no address give false rather than an exception.
    /// </summary>
    [Theory]
    [InlineData("https://storylamp.example/help", true)]
    [InlineData("http://localhost:5050/shop", true)]
    [InlineData("http://localhost:6060/shop", false)]
    [InlineData("http://192.168.1.20:5080/pages/terms.html", true, "http://192.168.1.20:5080")]
    [InlineData("http://192.168.1.21:5080/pages/terms.html", false, "http://192.168.1.20:5080")]
    [InlineData("http://storylamp.example", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("rm -rf", false)]
    [InlineData(null, false)]
    public void Only_safe_pages_are_opened(string? address, bool expected, string server = "http://localhost:5050")
    {
        // Collects what would be opened, so the test starts no browser and can see that a refused
        // address never reaches the opener.
        var opened = new List<Uri>();
        var pages = new WebPages { Opener = opened.Add, OwnServer = new Uri(server) };
        Assert.Equal(expected, pages.Open(address));
        Assert.Equal(expected ? 1 : 0, opened.Count);
    }

    [Fact]
    public void Corners_keep_their_size_when_a_mask_is_stretched()
    {
        // A 30 by 30 picture with borders of 10 is stretched to 100 by 60, so the middle grows to
        // 100 - 20 = 80 by 60 - 20 = 40. The parts run row by row as pairs of source and target: 0
        // is the top left corner, 4 the centre and 8 the bottom right corner.
        var parts = NineSlice.Parts(new Size(30, 30), new Thickness(10), new Size(100, 60)).ToList();
        Assert.Equal(9, parts.Count);
        Assert.Equal((new Rect(0, 0, 10, 10), new Rect(0, 0, 10, 10)), parts[0]);
        Assert.Equal((new Rect(10, 10, 10, 10), new Rect(10, 10, 80, 40)), parts[4]);
        Assert.Equal((new Rect(20, 20, 10, 10), new Rect(90, 50, 10, 10)), parts[8]);
    }

    [AvaloniaTheory]
    [InlineData(":pressed")]
    [InlineData(":checked")]
    public void Nothing_covers_the_face_of_a_button_that_is_pressed_or_chosen(string state)
    {
        Button[] buttons = [new Button { Classes = { "primary" } }, new ListRow(), new ToggleIconClosetTemplate()];
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.AddRange(buttons);
        _game.RunFor(0.1);
        foreach (var button in buttons)
        {
            ((IPseudoClasses)button.Classes).Set(state, true);
            // A theme can paint the pressed or checked state on the ContentPresenter inside the
            // template, which would hide the button's own face. No brush or a wholly transparent
            // one is accepted.
            var covers = button.GetVisualDescendants().OfType<ContentPresenter>().Select(presenter => presenter.Background).ToList();
            // Assert.All passes on an empty list, so without this line a button whose template was
            // not applied would count as correct.
            Assert.NotEmpty(covers);
            Assert.All(covers, cover => Assert.True(cover is null or ISolidColorBrush { Color.A: 0 }, $"{cover} on {button}"));
        }
    }

    [AvaloniaFact]
    public void A_button_for_one_tap_takes_the_next_when_it_is_shown_again()
    {
        var clicks = 0;
        var button = new Button { Width = 300, Height = 100 };
        OneTap.SetIsEnabled(button, true);
        button.Click += (_, _) => clicks++;
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.Add(button);
        _game.Screen.Tap(button);
        // Neither this tap nor the space key may add a click; only hiding and showing the button
        // makes it ready again.
        _game.Screen.Tap(button);
        _game.Screen.Press(PhysicalKey.Space);
        Assert.Equal(1, clicks);
        button.IsVisible = false;
        button.IsVisible = true;
        _game.Screen.Tap(button);
        Assert.Equal(2, clicks);
    }

    [AvaloniaFact]
    public void A_switch_slides_its_knob()
    {
        var toggle = new Switch();
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.Add(toggle);
        _game.Step();
        var places = new List<double>();
        _game.Screen.Tap(toggle);
        for (var i = 0; i < 15; i++)
        {
            _game.Step();
            places.Add(KnobX(toggle));
        }
        // Sorting leaves the list as it is only if the knob never moves back on its way to 68.
        Assert.Equal(places.Order(), places);
        Assert.Equal((true, 68), (toggle.IsChecked, places[^1]));
    }

    /// <summary>
    /// Reads the X of the pose on the template's PART_Circle border. Single throws if the template
    /// has no such part or several.
    /// </summary>
    private static double KnobX(Switch toggle) =>
        Pose.Of(Avalonia.VisualTree.VisualExtensions.GetVisualDescendants(toggle).OfType<Border>().Single(part => part.Name == "PART_Circle")).X;
}
