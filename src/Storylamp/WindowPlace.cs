/*
 * Sets a window's size and state once, in the constructor, and writes them back to the preferences
 * as the window closes. The constructor measures the room on the screen first, because both a
 * saved size and a computed one are cut to it. After that only the two event handlers act.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Records;

namespace Storylamp;

/// <summary>
/// Opens the window at the size that the player left it, or else at one that suits the screen. F11 fills the screen with it.
/// </summary>
internal sealed class WindowPlace
{
    private const string SizeKey = "window_size";
    private const string StateKey = "window_state";

    /// <summary>How much of the screen's height a new player's window takes.</summary>
    private const double ShareOfScreen = 0.88;

    private readonly Window _window;
    private readonly Preferences _preferences;
    /// <summary>
    /// Stays Normal, the enum's zero, until F11 first fills the screen, so a window that opened in
    /// full screen goes back to Normal.
    /// </summary>
    private WindowState _stateBeforeFilling;

    public WindowPlace(Window window, Preferences preferences)
    {
        (_window, _preferences) = (window, preferences);
        var room = RoomOnScreen();
        // The smaller ratio decides, so the stage keeps its proportions and fits both ways.
        var size = FindLastSize() ?? Stage.Units * (ShareOfScreen * Math.Min(room.Height / Stage.Units.Height, room.Width / Stage.Units.Width));
        (window.Width, window.Height) = (Math.Min(size.Width, room.Width), Math.Min(size.Height, room.Height));
        window.WindowStartupLocation = WindowStartupLocation.CenterScreen;
        if ((WindowState)preferences.GetInt(StateKey) is (WindowState.Maximized or WindowState.FullScreen) and var state)
            window.WindowState = state;
        window.KeyDown += OnKeyDown;
        window.Closing += (_, _) => Remember();
    }

    /// <summary>
    /// Screens count in physical pixels and windows in scaled units: 1920 x 1080 at a scaling of 2
    /// leaves 960 x 540.
    /// </summary>
    private Size RoomOnScreen() => _window.Screens.Primary is { } screen
        ? screen.WorkingArea.Size.ToSize(screen.Scaling)
        : new Size(960, 1080);

    private Size? FindLastSize()
    {
        try
        {
            return _preferences.Has(SizeKey) ? Size.Parse(_preferences.GetText(SizeKey)) : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private void Remember()
    {
        _preferences.Set(StateKey, (int)_window.WindowState);
        // A maximized or full window would save the screen's size as its own, so the last normal
        // size stays.
        if (_window.WindowState == WindowState.Normal)
            _preferences.Set(SizeKey, string.Create(CultureInfo.InvariantCulture, $"{_window.ClientSize.Width:F0},{_window.ClientSize.Height:F0}"));
    }

    private void OnKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key != Key.F11)
            return;
        e.Handled = true;
        if (_window.WindowState == WindowState.FullScreen)
            _window.WindowState = _stateBeforeFilling;
        else
            (_stateBeforeFilling, _window.WindowState) = (_window.WindowState, WindowState.FullScreen);
    }
}
