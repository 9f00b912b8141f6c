/*
 * Checks how loading jobs add up to one progress value and when the lobby counts as loaded. The
 * first two tests drive only the tracker; the third wires the splash progress proxy to its command
 * through the facade and listens for the notification that the command sends. Each test has its
 * own game, which Dispose closes.
 */
using Storylamp.Game.Core;

namespace Storylamp.Game.Tests.Startup;

public sealed class LoadingProgressTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly LoadingProgressTrackerProxy _tracker;

    public LoadingProgressTests()
    {
        _tracker = new LoadingProgressTrackerProxy(_game.Facade);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Jobs_share_the_bar_up_to_the_maximum_of_their_call()
    {
        // The two names share 0.3, so each is worth 0.15; "c" then gets the 0.2 between 0.3 and
        // 0.5. With "a" complete and "c" half done that makes 0.15 + 0.1 = 0.25.
        _tracker.StartLoadingTracking(0.3f, "a", "b");
        _tracker.StartLoadingTracking(0.5f, "c");
        _tracker.CompleteLoading("a");
        Assert.Equal(0.15f, _tracker.GetCurrentLoadingProgress(), 4);
        _tracker.SetLoadingProgress("c", 0.5f);
        _tracker.CompleteLoading("unknown");
        Assert.Equal(0.25f, _tracker.GetCurrentLoadingProgress(), 4);
    }

    [Fact]
    public void A_job_that_is_known_keeps_its_share_and_a_lower_maximum_adds_none()
    {
        // The share is 0.3 / 2 = 0.15, and the repeated name does not add it a second time.
        _tracker.StartLoadingTracking(0.3f, "a", "a");
        _tracker.StartLoadingTracking(0.1f, "b");
        Assert.Equal(0.15f, _tracker.GetMaxLoadingProgress(), 4);
        Assert.Equal(2, _game.Log.Count);
    }

    [Fact]
    public void The_lobby_appears_when_the_last_of_four_conditions_holds()
    {
        var progress = new CurrentSplashLoadingProgressProxy(_game.Facade);
        _game.Facade.RegisterProxy(progress);
        _game.Facade.RegisterCommand(new OnSplashLoadingProgressChangedCommand(_game.Facade));
        _game.Listen(OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        progress.SetLobbyBookArtsLoaded(true);
        progress.SetQeltInitialzed(true);
        progress.SetStoreDataLoaded(true);
        // Three of the four flags must not be enough.
        Assert.Empty(_game.Heard);
        progress.SetQeltLoggedIn(true);
        Assert.Single(_game.Heard);
    }
}
