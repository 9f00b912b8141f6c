/*
 * Checks how windows are loaded through the facade: when a view is made, who shares it and when it
 * goes. The constructor registers the template UIProbe, and Load asks for a template and a
 * mediator name under uiRoot, whose children show which views exist. The mediator name decides
 * whether a window is already there; the template name matters only when one has to be made.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class WindowLoadingTests : IDisposable
{
    private readonly TestGame _game = new();

    public WindowLoadingTests()
    {
        _game.Screen.Update();
        _game.Host.Windows.Register("UIProbe", () => new ProbeWindow());
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Loads_that_overlap_and_later_ones_yield_the_same_window()
    {
        // Both loads are started before either is awaited, so the second must join the first
        // instead of making another view.
        var both = _game.Run(() => Task.WhenAll(Load<ProbeWindow>("UIProbe", "Probe"), Load<ProbeWindow>("UIProbe", "Probe")));
        // No template is registered as "whatever", but the name is not needed because the mediator
        // "Probe" is already there.
        var later = _game.Run(() => Load<ProbeWindow>("whatever", "Probe"));
        Assert.All(both, mediator => Assert.Same(later, mediator));
        Assert.Single(_game.Host.Canvas.uiRoot.Children);
    }

    [AvaloniaFact]
    public void A_window_can_be_there_for_everybody_and_made_only_for_the_first_who_asks_for_it()
    {
        _game.Facade.LoadWindowWhenAskedFor("UIProbe", "Probe");
        // Asking whether the mediator exists must not make the window. GetMediator makes it within
        // the call, without a frame in between.
        Assert.True(_game.Facade.HasMediator("Probe"));
        Assert.Empty(_game.Host.Canvas.uiRoot.Children);

        var mediator = _game.Facade.GetMediator("Probe");
        Assert.IsType<ProbeWindowMediator>(mediator);
        Assert.Same(mediator, _game.Facade.GetMediator("Probe"));
        Assert.Single(_game.Host.Canvas.uiRoot.Children);
    }

    [AvaloniaFact]
    public void An_unknown_name_gives_a_window_that_opens_and_closes()
    {
        // A template name that nobody registered gives a placeholder with a working close button,
        // not a failed load.
        var mediator = (PlaceholderWindowMediator)_game.Run(() => Load<UIWindow>("UINotBuilt", "NotBuiltMediator"));
        mediator.Show();
        _game.RunFor(0.5);
        Assert.Contains("Nothing here yet", _game.Screen.Texts);
        _game.Screen.Tap(mediator.window.closeButton!);
        _game.RunFor(0.5);
        Assert.False(mediator.window.IsVisible);
    }

    [AvaloniaFact]
    public void A_view_of_another_type_fails_the_load_and_leaves_nothing()
    {
        // The template makes a ProbeWindow, which is no OtherWindow. The failed load has to give
        // up both the view and the name "Probe", or the proper load below could not succeed.
        Assert.Throws<InvalidCastException>(() => _game.Run(() => Load<OtherWindow>("UIProbe", "Probe")));
        Assert.Empty(_game.Host.Canvas.uiRoot.Children);
        Assert.IsType<ProbeWindowMediator>(_game.Run(() => Load<ProbeWindow>("UIProbe", "Probe")));
    }

    [AvaloniaFact]
    public void Removing_the_mediator_takes_the_window_away_at_the_end_of_the_frame()
    {
        _game.Run(() => Load<ProbeWindow>("UIProbe", "Probe"));
        _game.Facade.RemoveMediator("Probe");
        // The view is still a child of uiRoot until the frame ends, so code that looks right after
        // the removal still finds it.
        Assert.Single(_game.Host.Canvas.uiRoot.Children);
        _game.Step();
        Assert.Empty(_game.Host.Canvas.uiRoot.Children);
    }

    private Task<IMediator> Load<T>(string template, string mediator) where T : UIWindow =>
        _game.Facade.LoadAndRegisterWindowIfNotPresent<T>(template, mediator, _game.Host.Canvas.uiRoot, isActive: false);

    /// <summary>
    /// Abstract because it serves only as a type to ask for and is never created.
    /// </summary>
    private abstract class OtherWindow : UIWindow;
}
