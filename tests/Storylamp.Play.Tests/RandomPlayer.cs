/*
 * Drives a game with random taps, keys, drags and pauses, and calls a check after each act. Play
 * repeats Act until the game is closed or the end is reached; Act picks a button, a place on the
 * stage or one of the rarer deeds, and then lets some time run. Choices come from one seeded
 * Random, so an added, dropped or reordered draw changes everything that follows for a seed. Do
 * records each deed for Describe, which a failing test prints.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;

namespace Storylamp.Play.Tests;

/// <summary>Somebody who does whatever can be done, in no order, but the same again for the same seed.</summary>
internal sealed class RandomPlayer(int seed)
{
    private readonly Random _random = new(seed);
    private readonly List<string> _deeds = [];
    /// <summary>
    /// Set by Play; Describe reads the screen of the game played last.
    /// </summary>
    private TestGame _game = null!;
    private bool _hasClosed;

    /// <summary>The last things that were done, and what the player sees now.</summary>
    public string Describe() =>
        $"{string.Join('\n', _deeds.TakeLast(40))}\nOn the screen: {string.Join(" | ", _game.Screen.Texts)}";

    /// <summary>Plays a game until it is closed, or the given second has come.</summary>
    public void Play(TestGame game, double end, Action check)
    {
        (_game, _hasClosed) = (game, false);
        // The game can end itself this way, just as the player can through Close.
        _game.Host.Quit = () => _hasClosed = true;
        while (!_hasClosed && _game.Host.Loop.UnscaledTime < end)
        {
            Act();
            check();
        }
    }

    private void Act()
    {
        // Of 100 acts some 8 are unusual ones. While reading, 52 tap the stage and 40 a button;
        // elsewhere all 92 go to buttons, as long as there are any.
        var chance = _random.Next(100);
        if (chance < 8)
            DoSomethingElse();
        else if (_game.IsReading() && chance < 60)
            TapStage(inTheMiddle: true);
        else if (_game.Screen.TappableButtons is { Count: > 0 } buttons)
            TapOneOf(buttons);
        else
            TapStage(inTheMiddle: true);
        // From 0.1 to 0.7 seconds, as the upper bound of Next is excluded.
        _game.RunFor(0.1 * _random.Next(1, 8));
    }

    private void DoSomethingElse()
    {
        switch (_random.Next(9))
        {
            // While reading, going back is tried only one time in eight. When a condition on a
            // case fails, the default takes over and taps somewhere on the stage.
            case 0 when !_game.IsReading() || _random.Next(8) == 0:
                Do("tries to go back", () => _game.Screen.Press(PhysicalKey.Escape));
                break;
            case 1:
                Do("looks at another window", LookAway);
                break;
            case 2:
                Do("hides the window", HideWindow);
                break;
            case 3:
                var way = new Vector(_random.Next(-900, 900), _random.Next(-1500, 1500));
                Do($"drags by {way}", () => _game.Screen.Drag(_game.Host.Canvas, way));
                break;
            case 4:
                var key = (PhysicalKey[])[PhysicalKey.Space, PhysicalKey.Enter, PhysicalKey.Digit1, PhysicalKey.Digit2, PhysicalKey.Tab];
                var pressed = key[_random.Next(key.Length)];
                Do($"presses {pressed}", () => _game.Screen.Press(pressed));
                break;
            case 5:
                Do("types", () => _game.Screen.Type("Ada"));
                break;
            case 6:
                Do("waits", () => _game.RunFor(_random.Next(1, 15)));
                break;
            // Closing comes about once in 1350 acts (8 in 100, then 1 in 9, then 1 in 12), which
            // leaves time to get through a chapter.
            case 7 when _random.Next(12) == 0:
                Do("closes the game", Close);
                break;
            default:
                TapStage(inTheMiddle: false);
                break;
        }
    }

    private void TapOneOf(IReadOnlyList<(string Name, Control Button)> buttons)
    {
        // However much there is to try in the lobby and the shop, now and then a player reads.
        var toStory = buttons.FirstOrDefault(button => button.Name == "topMenu/back" || button.Name.EndsWith("/play", StringComparison.Ordinal));
        // With no way to a story, FirstOrDefault gives a tuple whose Button is null, and any
        // button may be chosen. The story button is among those as well, so it is tapped more
        // often than one time in five.
        var (name, button) = toStory.Button != null && _random.Next(5) == 0 ? toStory : buttons[_random.Next(buttons.Count)];
        // Whoever leaves every other minute never sees the end of a chapter.
        if (name != "storyMenu/home" || _random.Next(8) == 0)
            Do("taps " + name, () => _game.Screen.Tap(button));
    }

    private void TapStage(bool inTheMiddle)
    {
        var edge = inTheMiddle ? 0.15 : 0;
        var place = new Point(Between(edge, Stage.Units.Width), Between(edge, Stage.Units.Height));
        Do($"taps at {place}", () => _game.Screen.Tap(place));
    }

    /// <summary>
    /// For a length of 1000 an edge of 0.15 gives 150 to 849, and an edge of 0 gives 0 to 999.
    /// </summary>
    private int Between(double edge, double length) => _random.Next((int)(edge * length), (int)((1 - edge) * length));

    private void LookAway()
    {
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        _game.RunFor(_random.Next(1, 5));
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
    }

    private void HideWindow()
    {
        // Focus goes before the pause and comes back after it, so the two pairs of events are
        // nested.
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        _game.Facade.SendNotification(ApplicationEvents.PauseStatusChanged, true);
        _game.RunFor(_random.Next(1, 5));
        _game.Facade.SendNotification(ApplicationEvents.PauseStatusChanged, false);
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
    }

    /// <summary>Sometimes the game gets no time to notice.</summary>
    private void Close()
    {
        if (_random.Next(2) == 0)
            _game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        // Play sees this only after the current act has run its time and the check has been made.
        _hasClosed = true;
    }

    private void Do(string deed, Action action)
    {
        // Noted before the action runs, so a deed that throws is the last one in the description.
        _deeds.Add($"{_game.Host.Loop.UnscaledTime,7:F1}  {deed}");
        action();
    }
}
