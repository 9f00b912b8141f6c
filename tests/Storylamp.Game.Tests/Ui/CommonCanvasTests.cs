using Avalonia;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class CommonCanvasTests
{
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
}
