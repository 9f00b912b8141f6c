/*
 * Loads a blocker or a blackout window, shows it, and checks that the back area cannot dismiss it
 * while Close can. After closing, the view must be hidden and the stack of closable windows empty,
 * so that nothing is left for a later back press.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class BlockerTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaTheory]
    [InlineData("UIBlocker", UIBlockerMediator.Name)]
    [InlineData("UIBlackout", UIBlackoutMediator.Name)]
    public void What_blocks_the_stage_stays_until_the_game_takes_it_away(string template, string name)
    {
        _game.Screen.Update();
        var mediator = (UIWindowMediator)_game.Run(() => _game.Facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            template, name, _game.Host.Canvas, isActive: false));
        // Takes the newest child of the canvas as the window's view, so nothing else may be added
        // between loading and this line.
        var view = _game.Host.Canvas.Children[^1];
        (mediator as UIBlockerMediator)?.Show();
        (mediator as UIBlackoutMediator)?.Show();
        _game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        _game.RunFor(0.5);
        Assert.True(view.IsVisible);
        mediator.Close();
        _game.RunFor(0.5);
        Assert.False(view.IsVisible);
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }
}
