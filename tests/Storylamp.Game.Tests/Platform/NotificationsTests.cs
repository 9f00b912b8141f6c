/*
 * Plans notifications against the test clock and checks which appear in the tray and what the game
 * hears of them. The Tray records what is shown and lets a test click. NotificationAnswers, set as
 * the centre's Delegate, turns both into notifications in the game.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Platform;

public sealed class NotificationsTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_planned_notification_appears_unless_it_was_taken_back_and_its_click_is_told()
    {
        var tray = new Tray();
        var centre = new NotificationCentre(_game.Host, tray) { Delegate = new NotificationAnswers(_game.Facade) };
        _game.Listen(NotificationAnswers.NotificationReceive, NotificationAnswers.NotificationClick);
        // Each id is also the delay in seconds, so 3, 4 and 5 fall due one after another.
        foreach (var id in (int[])[3, 4, 5])
            centre.Add(new QeltNotification(id, "title", "", "body", QeltNotificationTrigger.TriggerWithTimeInterval(id, _game.Clock)));
        // Number 4 is taken back, and "x", which is no number, must do no harm.
        centre.RemovePendingNotifications(["4", "x"]);
        _game.RunFor(2);
        Assert.Empty(tray.Shown);

        // Six seconds have then passed in all, so 3 and 5 are due.
        _game.RunFor(4);
        Assert.Equal([3, 5], tray.Shown);
        tray.Click(new QeltNotification(3, "", "", "", QeltNotificationTrigger.TriggerWithTimeInterval(0, _game.Clock)));
        Assert.Equal([NotificationAnswers.NotificationReceive, NotificationAnswers.NotificationReceive, NotificationAnswers.NotificationClick], _game.Heard);
    }

    [Fact]
    public void What_was_planned_for_a_time_at_which_the_computer_slept_appears_after_it()
    {
        var tray = new Tray();
        new NotificationCentre(_game.Host, tray).Add(
            new QeltNotification(3, "title", "", "body", QeltNotificationTrigger.TriggerWithTimeInterval(7200, _game.Host.Clock)));
        _game.RunFor(1);
        Assert.Empty(tray.Shown);
        // The wall clock jumps eight hours while the game runs for just a second. The time planned
        // two hours ahead is then past, and the notification must still appear.
        _game.WallClock.Offset = TimeSpan.FromHours(8);
        _game.RunFor(1);
        Assert.Equal([3], tray.Shown);
    }

    private sealed class Tray : INotificationTray
    {
        public event Action<QeltNotification>? Clicked;

        public List<int> Shown { get; } = [];

        public void Show(QeltNotification notification) => Shown.Add(notification.Id);

        public void Click(QeltNotification notification) => Clicked?.Invoke(notification);
    }
}
