/*
 * Checks when SessionDurationProxy closes a session and what length it reports. The test moves the
 * clock by hand, switches the focus and collects the bodies of the notifications.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Tests.Analytics;

public sealed class SessionDurationTests
{
    [Fact]
    public void A_session_survives_short_pauses_and_is_reported_after_a_long_one()
    {
        using var game = new TestGame().StartServerTime();
        var session = new SessionDurationProxy(game.Facade);
        var reported = new List<object?>();
        using var listener = new NotificationObserver(game.Facade, SessionDurationProxy.SessionDuration);
        listener.onNotificationReceived += notification => reported.Add(notification.body);
        session.Initialize();

        // The minutes pass before the focus changes, so they belong to the state before. Play
        // lasts 10 + 4 minutes; pauses of 3 and 5 are bridged and not counted, and the one of 6
        // ends the session at 14.
        foreach (var (minutes, hasFocus) in new[] { (10, false), (3, true), (4, false), (5, true), (0, false) })
            Change(minutes, hasFocus);
        Assert.Empty(reported);
        Change(6, true);
        Assert.Equal([TimeSpan.FromMinutes(14)], reported);

        void Change(int minutesLater, bool hasFocus)
        {
            game.Clock.Advance(TimeSpan.FromMinutes(minutesLater));
            session.SetFocus(hasFocus);
        }
    }
}
