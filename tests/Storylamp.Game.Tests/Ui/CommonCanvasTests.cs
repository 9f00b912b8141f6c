/*
 * Checks how the canvas fits the window: the margin kept for the safe area, edges that fall on
 * whole pixels, and the effect of moving the canvas. Each test creates its own game, since the
 * window size or the canvas position is changed.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class CommonCanvasTests
{
    /// <summary>
    /// Screen distances are turned into stage units, here by a factor of 0.8: 2400 - 2300 = 100 at
    /// the top gives 80, and 60 at the bottom gives 48. A height of zero or a top that is not a
    /// number gives no margin.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(2400, 0, 2300, 80, 0)]
    [InlineData(2400, 60, 2400, 0, 48)]
    [InlineData(2400, 0, 2400, 0, 0)]
    [InlineData(0, 10, 20, 0, 0)]
    [InlineData(2400, 0, double.NaN, 0, 0)]
    public void Windows_keep_to_the_safe_area(double height, double bottom, double top, double topOffset, double bottomOffset)
    {
        using var game = new TestGame();
        var canvas = new CommonCanvasMediator(game.Host.Canvas, game.Facade, new SafeArea(height, bottom, top));
        Assert.Equal(new Thickness(0, topOffset, 0, bottomOffset), canvas.uiRoot.Margin);
    }

    /// <summary>In a part of a pixel, what is covered would shine through.</summary>
    [AvaloniaTheory]
    [InlineData(400, 600)]
    [InlineData(401, 600)]
    [InlineData(534, 950)]
    [InlineData(1920, 1080)]
    public void The_stage_has_no_edge_within_a_pixel_of_the_window(int width, int height)
    {
        using var game = new TestGame();
        game.Screen.Resize(new Size(width, height));
        game.Screen.Update();
        var window = TopLevel.GetTopLevel(game.Host.Canvas)!;
        var start = game.Host.Canvas.TranslatePoint(default, window)!.Value;
        var end = game.Host.Canvas.TranslatePoint(new Point(Stage.Units.Width, Stage.Units.Height), window)!.Value;
        // An edge outside the window cannot be seen and may lie anywhere; one inside must be
        // within 0.01 of a whole pixel.
        Assert.All([start.X, start.Y], edge => Assert.True(edge < 0 || IsWhole(edge), $"{edge}"));
        Assert.All([(end.X, width), (end.Y, height)], edge => Assert.True(edge.Item1 > edge.Item2 || IsWhole(edge.Item1), $"{edge}"));

        static bool IsWhole(double place) => Math.Abs(place - Math.Round(place)) < 0.01;
    }

    [AvaloniaFact]
    public void The_game_can_be_moved_on_its_stage_and_keeps_its_size()
    {
        using var game = new TestGame();
        game.Screen.Update();
        var canvas = game.Host.Canvas;
        var scale = Stage.GetScale(canvas);
        Pose.Of(canvas).X = 100;
        Assert.True(scale < 1);
        // The shift is in stage units and scaled with the rest, so 200 + 100 gives 300 * scale.
        // The check for a scale below 1 matters, because at 1 a shift in window pixels would pass
        // too.
        Assert.Equal(new Point(300 * scale, 0), canvas.TranslatePoint(new Point(200, 0), TopLevel.GetTopLevel(canvas)!));
    }
}
