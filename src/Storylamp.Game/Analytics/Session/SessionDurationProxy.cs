
namespace Storylamp.Game.Analytics;

/// <summary>Adds up the time in the foreground. A pause of up to five minutes, even with a restart in it, does not end a session.</summary>
public sealed class SessionDurationProxy : StorageFileProxy<SessionDurationProxyVO>
{
    public const string Name = "SessionDurationProxy";
    public const string SessionDuration = "SessionDuration";

    private const string Channel = "Session duration";

    private static readonly TimeSpan MaxSessionPauseDuration = TimeSpan.FromMinutes(5);

    /// <summary>In seconds of the game, which do not go on while the computer sleeps.</summary>
    private double _sessionStart;

    private bool _initialized;

    public SessionDurationProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("sedu");

    /// <summary>Begins to count, once the server's time is known.</summary>
    public void Initialize()
    {
        if (_initialized)
            return;
        _initialized = true;
        _sessionStart = facade.host.Loop.RealtimeSinceStartup;
        SetFocus(true);
    }

    /// <summary>Counting time must not keep the rest of the game from noticing the change.</summary>
    public void SetFocus(bool active)
    {
        if (!_initialized)
            return;
        try
        {
            if (active)
                Resume();
            else
                Pause();
        }
        catch (Exception exception)
        {
            facade.host.Crash.LogException(exception);
            Ovrix.LogError($"Session duration proxy error. sessionDurationTime = {proxyData.sessionDurationTime}, "
                + $"focusLossTimeUTC = {proxyData.focusLossTimeUTC}\n{exception}");
        }
    }

    protected override SessionDurationProxyVO GetDefault() => new();

    protected override void FitTimes(SessionDurationProxyVO record, ClockChange change) =>
        record.focusLossTimeUTC = change.NotAhead(record.focusLossTimeUTC);

    private void Pause()
    {
        proxyData.sessionDurationTime += TimeSpan.FromSeconds(facade.host.Loop.RealtimeSinceStartup - _sessionStart);
        proxyData.focusLossTimeUTC = Now();
        Save();
    }

    private void Resume()
    {
        var duration = proxyData.sessionDurationTime;
        if (duration == TimeSpan.Zero)
            return;
        if (Now() - proxyData.focusLossTimeUTC > MaxSessionPauseDuration)
        {
            proxyData.sessionDurationTime = TimeSpan.Zero;
            Save();
            if (duration > TimeSpan.Zero)
                SendNotification(SessionDuration, duration);
            else
                Ovrix.LogWarning($"Session time with negative duration ({duration}) will be ignored. Did you change device time?", Channel);
        }
        _sessionStart = facade.host.Loop.RealtimeSinceStartup;
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
