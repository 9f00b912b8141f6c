/*
 * Checks the progress reports that are sent while the game starts for the first time. The
 * constructor listens for them, keeps four values of each in _reports and then starts the
 * tracking, so both tests begin with tracking under way. One test only lets time pass, the other
 * moves the start forward and ends it.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Analytics;

public sealed class FirstLaunchTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy();
    private readonly List<(int seconds, bool isLoggedIn, bool isReinstall, int errors)> _reports = [];

    public FirstLaunchTests()
    {
        var facade = _game.Facade;
        facade.RegisterMediator(new SocialNetworkMediator(facade, SimulatedPlatform.Create(_game.Host).SocialNetwork));
        new NotificationObserver(facade, FirstLaunchLoadingProgressProxy.AnalyticsFirstLaunchProgress).onNotificationReceived += report =>
        {
            var progress = (FirstLaunchLoadingProgressVO)report.body!;
            _reports.Add(((int)progress.time, progress.qeltLoggedIn, progress.reinstall, progress.errorsCount));
        };
        // The observer has to be in place by now, because the report for second 0 is sent inside
        // this call.
        FirstLaunchLoadingProgressProxy.StartTracking(facade);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_start_that_stalls_reports_19_times_in_ten_minutes()
    {
        // Running on to 1000 seconds shows that nothing more is sent after the report at 600.
        for (var second = 0; second < 1000; second++)
            _game.Step(1);
        int[] expected = [0, 10, 20, 30, 40, 50, 60, 90, 120, 150, 180, 210, 240, 300, 360, 420, 480, 540, 600];
        Assert.Equal(expected.Length, _reports.Count);
        Assert.All(_reports.Zip(expected), pair => Assert.InRange(pair.First.seconds, pair.Second, pair.Second + 20));
    }

    [Fact]
    public void The_last_report_tells_how_far_the_start_came()
    {
        _game.Facade.SendNotification(QeltController.LoggedIn);
        Ovrix.LogError("test");
        _game.Facade.GetPlayerPlaythroughProgressProxy().SetAlreadyLaunchedAndChosenFirstBook();
        _game.Facade.SendNotification("OnProgressSynchronized");
        FirstLaunchLoadingProgressProxy.EndTracking(_game.Facade);
        // The second call must add no report, and neither may the 1000 seconds that follow.
        FirstLaunchLoadingProgressProxy.EndTracking(_game.Facade);
        _game.Step(1000);
        Assert.Equal([(0, false, false, 0), (0, true, true, 1)], _reports);
    }
}
