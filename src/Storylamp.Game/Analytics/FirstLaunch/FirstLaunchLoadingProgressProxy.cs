namespace Storylamp.Game.Analytics;

/// <summary>
/// Reports again and again how far the very first start has come, so that one which stalls can be told from one that fails.
/// There until the player reads a chapter.
/// </summary>
public sealed class FirstLaunchLoadingProgressProxy : Proxy
{
    public const string Name = "FirstLaunchLoadingProgressProxy";
    public const string AnalyticsFirstLaunchProgress = "AnalyticsFirstLaunchProgress";

    private const int ReportsOfEach = 6;

    private static readonly double[] SecondsBetweenReports = [10, 30, 60];

    private readonly CancellationTokenSource _end = new();
    private readonly double _startTime;
    private int _errors;

    public FirstLaunchLoadingProgressProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new FirstLaunchLoadingProgressVO();
        _startTime = facade.host.Loop.UnscaledTime;
    }

    public FirstLaunchLoadingProgressVO progress => (FirstLaunchLoadingProgressVO)data!;

    public static void StartTracking(IFacade facade)
    {
        facade.RegisterProxy(new FirstLaunchLoadingProgressProxy(facade));
        facade.RegisterMediator(new FirstLaunchLoadingProgressMediator(facade));
    }

    /// <summary>Sends the last report; nothing happens where none are sent.</summary>
    public static void EndTracking(IFacade facade)
    {
        facade.RemoveMediatorIfExists(FirstLaunchLoadingProgressMediator.Name);
        facade.RemoveProxyIfExists(Name);
    }

    public override void OnRegister()
    {
        Ovrix.logMessageReceived += Count;
        Send();
        facade.host.Loop.Start(SendRegularly);
    }

    public override void OnRemove()
    {
        _end.Cancel();
        Ovrix.logMessageReceived -= Count;
        Send();
    }

    private async Task SendRegularly()
    {
        foreach (var seconds in SecondsBetweenReports)
        {
            for (var report = 0; report < ReportsOfEach; report++)
            {
                await facade.host.Loop.RealSeconds(seconds, _end.Token);
                Send();
            }
        }
    }

    private void Send()
    {
        progress.time = (float)(facade.host.Loop.UnscaledTime - _startTime);
        progress.errorsCount = _errors;
        progress.facebookInitialized = facade.GetSocialNetworkMediator().isInitialized;
        progress.firebaseInitialized = facade.GetRemoteConfigControllerMediator().isInitialized;
        SendNotification(AnalyticsFirstLaunchProgress, progress);
    }

    /// <summary>May be called from any thread.</summary>
    private void Count(LogType type, object? message, string channel)
    {
        if (type == LogType.Error)
            Interlocked.Increment(ref _errors);
    }
}
