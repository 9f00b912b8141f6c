/*
 * Checks the reward for signing in: when the lobby offers it, that it is paid once, and that it
 * still arrives after a lost answer, a broken connection or a start with a book preview. The
 * shared game starts in the lobby, and ShowLobby repeats the notification sent after a launch or
 * chapter, which is the moment at which the offer is considered. Tests that need server faults or
 * their own launch build a separate game with books instead. Payment is judged by the wallet,
 * where the reward adds 50 diamonds and 2 keys.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Game.Lobby;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class BindRewardTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so each row starts with a
    /// fresh game and Dispose ends it.
    /// </summary>
    private readonly TestGame _game = new TestGame().StartInLobby();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The offer needs 3 chapters played. It then comes at once if it was never seen, and after one
    /// showing it waits 7 days, as the rows with 6.9 and 7.1 show. After two showings 13.9 days are
    /// still too few, and after five the limit lies at 28 days.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(2, 0, 0, false)]
    [InlineData(3, 0, 0, true)]
    [InlineData(3, 1, 6.9, false)]
    [InlineData(3, 1, 7.1, true)]
    [InlineData(3, 2, 13.9, false)]
    [InlineData(9, 5, 27.9, false)]
    [InlineData(9, 5, 28.1, true)]
    public void Players_are_told_of_the_reward_now_and_then(int chapters, int seen, double daysSince, bool isTold)
    {
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = chapters;
        var record = _game.Facade.GetBindRewardProxy().proxyData;
        record.bindRewardWindowSeenTimes = seen;
        record.bindRewardLastSeenTime = _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(-daysSince);
        ShowLobby();

        Assert.Equal(isTold, _game.Screen.Texts.Contains("Never lose your page"));
        Assert.Equal(isTold, _game.Host.Buttons.GetButtonById("sign_in_reward/later") != null);
        // The count of showings rises only when the window really opened; otherwise a visit to the
        // lobby without the offer would lengthen the next wait.
        Assert.Equal(isTold ? seen + 1 : seen, record.bindRewardWindowSeenTimes);
    }

    [AvaloniaFact]
    public void Who_signs_in_is_rewarded_once_and_promised_nothing_more()
    {
        var wallet = _game.Facade.GetPlayerMonetaryDataProxy();
        var (diamonds, keys) = (wallet.totalDiamonds, wallet.keys);
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 3;
        ShowLobby();
        _game.Screen.Tap("sign_in_reward/confirm");
        _game.RunFor(1);
        Assert.Contains("Save progress", _game.Screen.Texts);
        _game.SignIn("ada", "lamplight");
        // The lobby is shown twice after signing in, because a reward given on each showing would
        // pay 100 diamonds here instead of 50.
        ShowLobby();
        ShowLobby();

        Assert.Equal((diamonds + 50, keys + 2), (wallet.totalDiamonds, wallet.keys));
        Assert.Equal(0, _game.Facade.GetBindRewardProxy().GetDiamonds());
        Assert.False(_game.Facade.GetBindRewardProxy().CanShowRewardInfoWindow());
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_signed_in_although_the_answer_got_lost_is_rewarded_as_soon_as_there_is_a_line(bool isLineGone)
    {
        using var game = new TestGame().LaunchWithBooks(TestBooks.List(TestBooks.Book("ml1"))).RunToLobby();
        // The server carries out the sign-in but its answer never arrives, so the game has to find
        // out in another way that the account is bound. With the second fault, saving the state
        // fails as well and the player sees an error first.
        game.Server.Faults.Add(new FaultSettings { Method = "bindGoogle2", LosesAnswer = true });
        if (isLineGone)
            game.Server.Faults.Add(new FaultSettings { Method = "setStateGzip", Offline = true });
        game.SignIn("ada", "lamplight");
        if (isLineGone)
        {
            game.RunUntil(() => game.Screen.Texts.Any(text => text.StartsWith("That didn't work", StringComparison.Ordinal)));
            game.Server.Faults.Clear();
            game.Screen.Tap("message/close");
            game.RunFor(1);
            // Once the faults are cleared and the message is closed, changing the tab is enough to
            // bring the reward; no second sign-in is made.
            game.Facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Books);
        }
        game.RunUntil(() => game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds == 150);
        // Five more seconds leave room for a second payment, which the exact totals below would
        // reveal.
        game.RunFor(5);
        Assert.DoesNotContain(game.Screen.Texts, text => text.StartsWith("That didn't work", StringComparison.Ordinal));
        Assert.Equal((150, 4), (game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds, game.Facade.GetPlayerMonetaryDataProxy().keys));
    }

    /// <summary>Nothing follows the showing of the lobby then, also nothing that waits for signing in.</summary>
    [AvaloniaFact]
    public void Who_signs_in_is_rewarded_also_after_a_start_with_a_preview()
    {
        using var game = new TestGame().LaunchWithBooks(TestBooks.List(TestBooks.Book("ml1")));
        // The preview has to be registered in the gap between the creation of the game state and
        // the arrival in the lobby, since the launch then leads into the book instead of the usual
        // lobby steps.
        game.RunUntil(() => game.Facade.HasProxy(CurrentGameStateProxy.Name));
        game.Facade.RegisterProxy(new PendingBookPreviewProxy("ml1", game.Facade));
        game.RunToLobby();
        game.Screen.Tap("topMenu/back");
        game.RunFor(1);
        game.SignIn("ada", "lamplight");
        game.RunFor(5);

        Assert.Equal(150, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    /// <summary>
    /// Runs one second after the notification, so that windows it opens are on the screen and
    /// payments are booked when the caller checks.
    /// </summary>
    private void ShowLobby()
    {
        _game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
        _game.RunFor(1);
    }
}
