/*
 * Checks what happens by itself once the lobby is shown: steps that joined beforehand run one at a
 * time in a fixed order, and windows open one after another. Join adds steps that note themselves
 * in _done, and Show sets the reason for the lobby, sends the command and lets the loop run. Most
 * tests use a bare game with just the proxies and commands they need; the last one starts a real
 * lobby.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;
using Source = Storylamp.Game.Lobby.LobbySourceProxy.Source;

namespace Storylamp.Game.Tests.Lobby;

public sealed class AfterShowingTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly List<AfterShowingStep> _done = [];

    public AfterShowingTests()
    {
        _game.Facade.RegisterProxy(new LobbySourceProxy(_game.Facade));
        _game.Facade.RegisterCommand(new LobbyShownAfterLaunchOrChapterCommand(_game.Facade));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_has_its_turn_in_the_order_of_the_places_and_offers_share_one()
    {
        // Joined in another order than the expected one, so the result cannot come from the order
        // of joining.
        Join(AfterShowingStep.WeeklyCalendar, AfterShowingStep.Offers, AfterShowingStep.Calendar);
        // A second joiner for the same step, under a name of its own. Both must run, next to each
        // other, in the place of Offers.
        _game.Facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Offers, _ => _done.Add(AfterShowingStep.Offers), "Another");
        Show(Source.Startup);
        Assert.Equal(
            [AfterShowingStep.Calendar, AfterShowingStep.Offers, AfterShowingStep.Offers, AfterShowingStep.WeeklyCalendar], _done);
        // The reason is cleared when all steps are done, so it has to be set again for each
        // showing.
        Assert.Null(_game.Facade.GetLobbySourceProxy().currentSource);
    }

    [Fact]
    public void A_step_that_fails_does_not_stop_those_after_it()
    {
        Join(AfterShowingStep.TopUps);
        // The exception must end up in the log and nowhere else, while TopUps still gets its turn.
        _game.Facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.PiggyBank, _ => throw new InvalidOperationException("empty"));
        Show(Source.Book);
        Assert.Equal([AfterShowingStep.TopUps], _done);
        Assert.Contains(_game.Log, line => line.Contains("empty"));
    }

    [Fact]
    public void When_the_game_starts_anew_meanwhile_the_rest_waits_for_the_new_lobby_which_keeps_its_reason()
    {
        // Holds the step open until SetResult, so that the new start falls in the middle of the
        // run.
        var loading = new TaskCompletionSource();
        _game.Facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.SeasonalOffer, _ => loading.Task);
        Join(AfterShowingStep.Calendar);
        Show(Source.Book);
        _game.Facade.SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        // Set while the old run still waits. When that run goes on, it must neither start Calendar
        // nor clear this reason, which belongs to the new lobby.
        _game.Facade.GetLobbySourceProxy().currentSource = Source.Startup;
        loading.SetResult();
        _game.RunFor(0.5);
        Assert.Empty(_done);
        Assert.Equal(Source.Startup, _game.Facade.GetLobbySourceProxy().currentSource);
        // Now Calendar gets its turn. SeasonalOffer no longer holds it up if it is called again,
        // as its task is already complete.
        Show(Source.Startup);
        Assert.Equal([AfterShowingStep.Calendar], _done);
    }

    [Fact]
    public void Windows_that_nobody_asked_for_come_one_after_another_and_end_with_the_lobby()
    {
        var open = new CurrentClosableWindowStackProxy(_game.Facade);
        _game.Facade.RegisterProxy(open);
        // ToList is needed: without it each pass would create new windows, and the comparisons
        // below would meet other objects than those opened.
        var windows = Enumerable.Range(0, 3).Select(number => new EmptyWindow($"{number}", _game.Facade)).ToList();
        foreach (var window in windows)
            _game.Facade.GetAfterShowingStepsProxy().ShowInTurn(() => open.AddWindowToStack(window));
        _game.RunFor(2);
        Assert.Equal([windows[0]], open.WindowStack);
        open.RemoveWindowFromStack(windows[0]);
        _game.RunFor(2);
        Assert.Equal([windows[1]], open.WindowStack);
        // Unloading the lobby drops the third window, which is still waiting. Closing the second
        // one therefore leaves the stack empty.
        _game.Facade.SendNotification(UnloadLobbyCommand.UnloadLobby);
        open.RemoveWindowFromStack(windows[1]);
        _game.RunFor(2);
        Assert.Empty(open.WindowStack);
    }

    [AvaloniaFact]
    public void No_window_opens_by_itself_while_a_chapter_that_the_player_has_begun_waits_for_the_other_device()
    {
        using var game = new TestGame().StartInLobby();
        game.RunFor(5);
        var isShown = false;
        // While the search for the other device runs, the window asked for next must be held back;
        // it may open when the search is over.
        game.Host.Loop.Start(game.Facade.GetSynchronizationWrapperMediator().LookForOtherDevice);
        game.Facade.GetAfterShowingStepsProxy().ShowInTurn(() => isShown = true);
        Assert.False(isShown);
        game.RunFor(5);
        Assert.True(isShown);
    }

    private void Join(params AfterShowingStep[] steps)
    {
        foreach (var step in steps)
        {
            _game.Facade.GetAfterShowingStepsProxy().Join(step, async _ =>
            {
                // Each step is noted a frame after it began, so _done records finished work and
                // not mere starts.
                await _game.Host.Loop.NextFrame();
                _done.Add(step);
            });
        }
    }

    private void Show(Source? source)
    {
        _game.Facade.GetLobbySourceProxy().currentSource = source;
        _game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
        _game.RunFor(0.5);
    }

    private sealed class EmptyWindow(string name, IFacade facade) : UIWindowMediator(name, facade)
    {
        /// <summary>
        /// Reports completion at once and leaves the stack alone, which is why the test removes the
        /// windows itself.
        /// </summary>
        public override void Close(Action? onComplete = null) => onComplete?.Invoke();
    }
}
