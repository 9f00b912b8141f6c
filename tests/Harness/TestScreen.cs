using System.Reflection;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Tests.Harness;

/// <summary>The game's window in a test: what stands on it, and the player's finger.</summary>
public sealed class TestScreen
{
    private readonly TestGame _game;
    private readonly Window _window;
    private readonly Array _surfaces;
    private readonly object? _surface;

    public TestScreen(TestGame game)
    {
        _game = game;
        _window = new Window { Width = 540, Height = 960, Content = new Stage { Child = game.Host.Canvas } };
        _surfaces = SurfacesOf(_window);
        _surface = _surfaces.GetValue(0);
        Array.Clear(_surfaces);
        _window.Show();
        Update();
    }

    /// <summary>The texts that can be read now, from top layer to bottom layer of the visual tree, as they are typed.</summary>
    public IReadOnlyList<string> Texts => _window.GetVisualDescendants().OfType<TextBlock>()
        .Where(label => label.IsEffectivelyVisible)
        .Select(label => AsTyped(label.Inlines?.Text ?? label.Text ?? ""))
        .Where(text => text.Length > 0)
        .ToList();

    /// <summary>What who hears the screen was told last, without being asked, as it is typed.</summary>
    public string? Announced => AutomationProperties.GetName(_window) is { } told ? AsTyped(told) : null;

    /// <summary>The buttons that a tap would reach now, by what they are called: their full id, or else what stands on them.</summary>
    public IReadOnlyList<(string Name, Control Button)> TappableButtons
    {
        get
        {
            Draw();
            var ids = _game.Host.Buttons.AllButtons.ToDictionary(button => button.Value.control, button => button.Key);
            return _window.GetVisualDescendants().OfType<Button>()
                .Where(button => button.IsEffectivelyEnabled && button.IsEffectivelyVisible && IsReachable(button))
                .Select(button => (ids.GetValueOrDefault(button, $"\"{button.Content}\""), (Control)button))
                .ToList();
        }
    }

    /// <summary>
    /// What the window looks like. It is drawn only from the first look on: most tests never look, and drawing takes a third of
    /// their time. What can be read and tapped is the same without.
    /// </summary>
    public WriteableBitmap Picture
    {
        get
        {
            _surfaces.SetValue(_surface, 0);
            return _window.CaptureRenderedFrame()!;
        }
    }

    /// <summary>Lays out what has changed.</summary>
    public void Update() => Dispatcher.UIThread.RunJobs();

    /// <summary>
    /// Lays out what has changed, and brings it to the screen: what lies in front and takes the keys and taps is what was drawn.
    /// </summary>
    public void ShowFrame()
    {
        Update();
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();
    }

    /// <summary>Taps the identified button as a player does: something that covers it gets the tap instead.</summary>
    public void Tap(string buttonId)
    {
        var button = _game.Host.Buttons.GetButtonById(buttonId);
        Assert.True(button != null, $"No button {buttonId}; shown are: {string.Join(", ", _game.Host.Buttons.AllButtons.Keys)}");
        Tap(button.control);
    }

    public void Tap(Control control) => Drag(control, default);

    /// <summary>Taps beside the control's middle, by that many stage units.</summary>
    public void Tap(Control control, Vector fromMiddle) => Drag(control, default, fromMiddle: fromMiddle);

    /// <summary>Looks at what is on the screen, presses on the control's middle, moves by the given stage units in some steps, and lets go.</summary>
    public void Drag(Control control, Vector way, int steps = 5, Vector fromMiddle = default)
    {
        for (Draw(); !_game.Host.Canvas.TakesTaps; Draw())
            _game.RunFor(0.1);
        Move(control, way, steps, fromMiddle);
    }

    /// <summary>As an impatient player taps: whatever is there by now.</summary>
    public void TapAtOnce(Control control)
    {
        Draw();
        Move(control, default, steps: 0, default);
    }

    /// <summary>Taps a place of the stage, whatever is there.</summary>
    public void Tap(Point place) => Tap(_game.Host.Canvas, new Vector(place.X - Stage.Units.Width / 2, place.Y - Stage.Units.Height / 2));

    private void Move(Control control, Vector way, int steps, Vector fromMiddle)
    {
        Update();
        var middle = new Point(control.Bounds.Width / 2, control.Bounds.Height / 2) + fromMiddle;
        var start = control.TranslatePoint(middle, _window)!.Value;
        var scale = _window.Width / Stage.Units.Width;
        _window.MouseMove(start);
        _window.MouseDown(start, MouseButton.Left);
        for (var step = 1; step <= steps && way != default; step++)
        {
            _window.MouseMove(start + way * scale * step / steps);
            _game.Step();
        }
        _window.MouseUp(start + way * scale, MouseButton.Left);
        Update();
    }

    /// <summary>Looks at what is on the screen, and then presses a key.</summary>
    public void Press(PhysicalKey key, double frameSeconds = TestGame.FrameSeconds)
    {
        // A change that was made while another one was being drawn goes out only after that.
        for (var i = 0; i < 2; i++)
        {
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
            Update();
        }
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        _game.RunFor(0.7, frameSeconds);
        PressAtOnce(key);
    }

    public void PressAtOnce(PhysicalKey key, RawInputModifiers held = RawInputModifiers.None)
    {
        // Another device's window may have the keyboard.
        _window.Activate();
        _window.KeyPressQwerty(key, held);
        _window.KeyReleaseQwerty(key, held);
        Update();
    }

    /// <summary>Looks at what is on the screen, and then types into whatever has the keyboard.</summary>
    public void Type(string text)
    {
        Draw();
        _window.KeyTextInput(text);
        Update();
    }

    public void Resize(Size size)
    {
        (_window.Width, _window.Height) = (size.Width, size.Height);
        Update();
    }

    public void SetState(WindowState state)
    {
        _window.WindowState = state;
        Update();
    }

    public void Close() => _window.Close();

    /// <summary>What the platform lets a window draw on, which Avalonia keeps to itself.</summary>
    private static Array SurfacesOf(Window window)
    {
        var platform = typeof(TopLevel).GetProperty("PlatformImpl", BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!
            .GetValue(window)!;
        return (Array)platform.GetType().GetProperty("Surfaces")!.GetValue(platform)!;
    }

    /// <summary>A tap reaches what was drawn last, and the picture comes a few ticks after its changes.</summary>
    private void Draw()
    {
        for (var tick = 0; tick < 4; tick++)
        {
            Update();
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        }
        Update();
    }

    private bool IsReachable(Control control)
    {
        var middle = control.TranslatePoint(new Point(control.Bounds.Width / 2, control.Bounds.Height / 2), _window);
        return middle is { } place && _window.InputHitTest(place) is Visual hit && (hit == control || control.IsVisualAncestorOf(hit));
    }

    private static string AsTyped(string printed) => printed.Replace('\u00A0', ' ').Replace("-\u2060", "-").Replace('’', '\'');
}
