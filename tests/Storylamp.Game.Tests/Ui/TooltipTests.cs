/*
 * Checks how a text tooltip opens on request, closes on a tap and fills its lines. The constructor
 * adds a button that counts its clicks, loads the tooltip inactive through the facade and then
 * finds its view among the children of uiRoot. Ask sends a request as a notification, while one
 * test calls SetText and ShowTooltip on the view itself.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class TooltipTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly Button _target = new() { Width = 200, Height = 100 };
    private readonly TextTooltipPanel _tooltip;
    private int _clicks;

    public TooltipTests()
    {
        _game.Screen.Update();
        _target.Click += (_, _) => _clicks++;
        _game.Host.Canvas.uiRoot.Children.Add(_target);
        _game.Run(() => _game.Facade.LoadAndRegisterWindowIfNotPresent<TextTooltipPanel>(
            "UITooltipText", TextTooltipPanelMediator.Name, _game.Host.Canvas.uiRoot, isActive: false));
        _tooltip = _game.Host.Canvas.uiRoot.Children.OfType<TextTooltipPanel>().Single();
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaTheory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_tap_closes_the_tooltip_and_may_go_on_to_what_lies_under_it(bool passes, int clicks)
    {
        // The tooltip closes in both cases; the flag decides only whether the same tap also raises
        // the button's count from 0 to 1.
        _tooltip.passClickEventFurther = passes;
        Ask("one", "#button_ok");
        _game.RunFor(0.5);
        // "#button_ok" is looked up as a key and appears as "OK", while "one" appears as it was
        // given.
        Assert.Equal(["one", "OK"], _game.Screen.Texts);
        _game.Screen.Tap(_target);
        _game.RunFor(0.5);
        Assert.False(_tooltip.IsVisible);
        Assert.Equal(clicks, _clicks);
    }

    [AvaloniaFact]
    public void A_request_with_an_empty_text_shows_nothing()
    {
        // One empty text holds back the whole request, although the other text has words.
        Ask("one", "");
        Assert.False(_tooltip.IsVisible);
    }

    [AvaloniaFact]
    public void Empty_texts_are_skipped_and_those_without_a_line_are_left_out()
    {
        // Given to the view directly, an empty text is only skipped and the ones after it move up.
        _tooltip.SetText(["a", "", "b"]);
        _tooltip.ShowTooltip(_target);
        Assert.Equal(["a", "b"], _game.Screen.Texts);
        // The tooltip has four lines, so the fifth text is dropped without an error.
        _tooltip.SetText(["1", "2", "3", "4", "5"]);
        _game.Step();
        Assert.Equal(["1", "2", "3", "4"], _game.Screen.Texts);
    }

    private void Ask(params string[] texts) =>
        _game.Facade.SendNotification("ShowTextPopupTooltip", new TextTooltipVO(texts) { target = _target });
}
