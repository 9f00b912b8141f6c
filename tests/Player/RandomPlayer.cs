using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Storylamp.Game.Story;

namespace Storylamp.Play.Tests;

/// <summary>Somebody who does whatever can be done, in no order, but the same again for the same seed.</summary>
internal sealed class RandomPlayer(int seed, double frameSeconds = TestGame.FrameSeconds)
{
    private readonly Random _random = new(seed);
    private readonly List<string> _deeds = [];
    private TestGame _game = null!;

    /// <summary>Whether the game has ended.</summary>
    public bool HasClosed { get; private set; }

    /// <summary>The last things that were done, and what the player sees now.</summary>
    public string Describe() =>
        $"{string.Join('\n', _deeds.TakeLast(40))}\nOn the screen: {string.Join(" | ", _game.Screen.Texts)}";

    /// <summary>Plays a game until it is closed, or the given second has come.</summary>
    public void Play(TestGame game, double end, Action check)
    {
        (_game, HasClosed) = (game, false);
        _game.Host.Quit = () => HasClosed = true;
        while (!HasClosed && _game.Host.Loop.UnscaledTime < end)
        {
            Act();
            check();
        }
    }

    /// <summary>Closes what stands before the story and does whatever can be done until it goes on.</summary>
    public void GoOn()
    {
        var place = _game.FindPlace();
        for (var tries = 0; !HasClosed && place.Equals(_game.FindPlace()); tries++)
        {
            Assert.True(tries < 150, $"It does not go on. {DescribeFront()}");
            if (HasSomethingToClose && _random.Next(3) > 0)
                GoBack();
            else if (_random.Next(2) == 0 && _game.Screen.TappableButtons is { Count: > 0 } buttons)
                TapOneOf(buttons);
            else
                TapStage(inTheMiddle: true);
            Wait(0.7);
        }
    }

    /// <summary>Leaves whatever is open, as one does who has had enough.</summary>
    public void ReturnToLobby()
    {
        for (var tries = 0; !HasClosed && !IsNothingOpen; tries++)
        {
            Assert.True(tries < 150, $"There is no way back to the lobby. {DescribeFront()}");
            if (_random.Next(2) == 0)
                GoBack();
            else if (_game.Screen.TappableButtons is { Count: > 0 } buttons)
                TapOneOf(buttons);
            Wait(1);
        }
    }

    private bool HasSomethingToClose =>
        _game.Facade.FindCurrentClosableWindowStackProxy()?.HasSomeWindow == true || IsInOwnCloset;

    /// <summary>There the button for the way home closes the closet.</summary>
    private bool IsInOwnCloset => _game.Facade.HasProxy(UserClosetIsOpenedMetaProxy.Name);

    private bool IsNothingOpen => !_game.IsReading() && !HasSomethingToClose
        && _game.Screen.TappableButtons.Any(button => button.Name == "navigation/books");

    private void GoBack() => Do("goes back", () => _game.Screen.Press(PhysicalKey.Escape));

    private string DescribeFront() =>
        $"In front is {_game.Facade.FindCurrentClosableWindowStackProxy()?.GetTopStackWindow()?.GetType().Name ?? "no window"}, with "
            + string.Join(", ", _game.Screen.TappableButtons.Select(button => button.Name));

    private void Act()
    {
        var chance = _random.Next(100);
        if (chance < 8)
            DoSomethingElse();
        else if (_game.IsReading() && chance < 60)
            TapStage(inTheMiddle: true);
        else if (_game.Screen.TappableButtons is { Count: > 0 } buttons)
            TapOneOf(buttons);
        else
            TapStage(inTheMiddle: true);
        Wait(0.1 * _random.Next(1, 8));
    }

    private void DoSomethingElse()
    {
        switch (_random.Next(9))
        {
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
                Do("waits", () => Wait(_random.Next(1, 15)));
                break;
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
        var toStory = buttons.FirstOrDefault(button => button.Name == "topMenu/back" || button.Name.EndsWith("/play", StringComparison.Ordinal)
            || (IsInOwnCloset && button.Name == "storyMenu/home"));
        var (name, button) = toStory.Button != null && _random.Next(5) == 0 ? toStory : buttons[_random.Next(buttons.Count)];
        // Whoever leaves every other minute never sees the end of a chapter, nor who deletes all data what comes of it.
        var isDrastic = (name == "storyMenu/home" && !IsInOwnCloset) || name.EndsWith("/delete", StringComparison.Ordinal);
        if (!isDrastic || _random.Next(8) == 0)
            Do("taps " + name, () => _game.Screen.Tap(button));
    }

    private void TapStage(bool inTheMiddle)
    {
        var edge = inTheMiddle ? 0.15 : 0;
        var place = new Point(Between(edge, Stage.Units.Width), Between(edge, Stage.Units.Height));
        Do($"taps at {place}", () => _game.Screen.Tap(place));
    }

    private int Between(double edge, double length) => _random.Next((int)(edge * length), (int)((1 - edge) * length));

    private void LookAway()
    {
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        Wait(_random.Next(1, 5));
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
    }

    private void HideWindow()
    {
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        _game.Facade.SendNotification(ApplicationEvents.PauseStatusChanged, true);
        Wait(_random.Next(1, 5));
        _game.Facade.SendNotification(ApplicationEvents.PauseStatusChanged, false);
        _game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
    }

    /// <summary>Sometimes the game gets no time to notice.</summary>
    private void Close()
    {
        if (_random.Next(2) == 0)
            _game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        HasClosed = true;
    }

    /// <summary>Lets time go on, unless the game has ended.</summary>
    private void Wait(double seconds)
    {
        for (var end = _game.Host.Loop.UnscaledTime + seconds; !HasClosed && _game.Host.Loop.UnscaledTime < end - frameSeconds / 2;)
            _game.Step(frameSeconds);
    }

    private void Do(string deed, Action action)
    {
        _deeds.Add($"{_game.Host.Loop.UnscaledTime,7:F1}  {deed}");
        action();
    }
}
