/*
 * Picks deeds by chance and carries them out on a TestGame, one for each call of Act, which then
 * lets a little time pass. Choices come from a single seeded generator, so the order and number of
 * draws are part of what a seed means: one more draw anywhere changes everything after it. Deeds
 * go through Do, which logs them for Describe.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Tests.Playing;

/// <summary>Somebody who does whatever can be done, in no order, but the same again for the same seed.</summary>
internal sealed class RandomPlayer(TestGame game, int seed)
{
    private readonly Random _random = new(seed);
    private readonly List<string> _deeds = [];

    /// <summary>The last things that were done, and what the player sees now.</summary>
    public string Describe() =>
        $"{string.Join('\n', _deeds.TakeLast(40))}\nOn the screen: {string.Join(" | ", game.Screen.Texts)}";

    /// <summary>
    /// Out of 100, 0 to 7 is something unusual. While reading, 8 to 59 taps the middle of the
    /// stage; the rest, or the whole range from 8 when not reading, taps a button if there is one.
    /// </summary>
    public void Act()
    {
        var chance = _random.Next(100);
        if (chance < 8)
            DoSomethingElse();
        else if (game.IsReading() && chance < 60)
            TapStage(inTheMiddle: true);
        else if (game.Screen.TappableButtons is { Count: > 0 } buttons)
            TapOneOf(buttons);
        // Runs for 0.1 to 0.7 seconds, as the upper bound is exclusive. This happens even if
        // nothing could be tapped, so a caller that waits for a certain time gets there.
        game.RunFor(0.1 * _random.Next(1, 8));
    }

    private void DoSomethingElse()
    {
        switch (_random.Next(8))
        {
            case 0:
                Do("tries to go back", () => game.Facade.SendNotification(ApplicationEvents.BackAreaPressed));
                break;
            case 1:
                Do("looks at another window", LookAway);
                break;
            case 2:
                Do("hides the window", HideWindow);
                break;
            case 3:
                // Drawn before Do is called, so that the log shows the same values that the action
                // uses.
                var way = new Vector(_random.Next(-900, 900), _random.Next(-1500, 1500));
                Do($"drags by {way}", () => game.Screen.Drag(game.Host.Canvas, way));
                break;
            case 4:
                var key = (PhysicalKey[])[PhysicalKey.Space, PhysicalKey.Enter, PhysicalKey.Digit1, PhysicalKey.Digit2, PhysicalKey.Tab];
                var pressed = key[_random.Next(key.Length)];
                Do($"presses {pressed}", () => game.Screen.Press(pressed));
                break;
            case 5:
                Do("types", () => game.Screen.Type("Ada"));
                break;
            case 6:
                Do("waits", () => game.RunFor(_random.Next(1, 15)));
                break;
            // Reached only by 7, and taps anywhere on the stage, its margins included.
            default:
                TapStage(inTheMiddle: false);
                break;
        }
    }

    private void TapOneOf(IReadOnlyList<(string Name, Control Button)> buttons)
    {
        var (name, button) = buttons[_random.Next(buttons.Count)];
        // Whoever leaves every other minute never sees the end of a chapter.
        if (name != "storyMenu/home" || _random.Next(8) == 0)
            Do("taps " + name, () => game.Screen.Tap(button));
    }

    private void TapStage(bool inTheMiddle)
    {
        var edge = inTheMiddle ? 0.15 : 0;
        var place = new Point(Between(edge, Stage.Units.Width), Between(edge, Stage.Units.Height));
        Do($"taps at {place}", () => game.Screen.Tap(place));
    }

    /// <summary>
    /// Leaves out the given share at both ends: an edge of 0.15 on a length of 1000 gives 150 to
    /// 849. The edge must not exceed 0.5, or the lower bound passes the upper one and Next throws.
    /// </summary>
    private int Between(double edge, double length) => _random.Next((int)(edge * length), (int)((1 - edge) * length));

    private void LookAway()
    {
        game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        game.RunFor(_random.Next(1, 5));
        game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
    }

    /// <summary>
    /// The events are nested: focus goes first and comes back last, with the pause inside.
    /// </summary>
    private void HideWindow()
    {
        game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        game.Facade.SendNotification(ApplicationEvents.PauseStatusChanged, true);
        game.RunFor(_random.Next(1, 5));
        game.Facade.SendNotification(ApplicationEvents.PauseStatusChanged, false);
        game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
    }

    /// <summary>
    /// Logs before acting, so a deed that throws is still the last one in Describe.
    /// </summary>
    private void Do(string deed, Action action)
    {
        _deeds.Add($"{game.Host.Loop.UnscaledTime,7:F1}  {deed}");
        action();
    }
}
