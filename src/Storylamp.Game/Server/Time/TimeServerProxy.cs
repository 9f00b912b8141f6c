namespace Storylamp.Game.Server;

/// <summary>
/// What time it is, by the server's clock. All rules of the game ask here, so that turning the device's clock changes
/// nothing.
/// </summary>
public sealed class TimeServerProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "TimeServerProxy";
    public const string TimeServerInitializedEvent = "TimeServerInitializedEvent";

    private DateTime _startupTimeUTC;

    public bool isInitialized { get; private set; }

    /// <summary>How far developers have set the game's clocks ahead, this one and the device's; zero for players.</summary>
    public TimeSpan debugTimeOffset
    {
        get => facade.host.Clock.Offset;
        set => facade.host.Clock.Offset = value;
    }

    /// <summary>Takes the server's time, once for as long as the game runs.</summary>
    public async Task Initialize()
    {
        if (isInitialized)
            return;
        var server = facade.GetConfigServerDataProxy();
        var told = (await server.GetServerData()).timestamp.UnixMillisecondsToUtcDateTime();
        SetStartupTime(told - server.loadedSinceStartup);
        SendNotification(TimeServerInitializedEvent);
    }

    /// <summary>Sets the clock: the moment that it was when the game started.</summary>
    public void SetStartupTime(DateTime utc)
    {
        _startupTimeUTC = utc;
        isInitialized = true;
    }

    /// <exception cref="IllegalStateException">The time is not known yet; wait for <see cref="Initialize"/>.</exception>
    public DateTime GetUtcDateNow() => isInitialized
        ? _startupTimeUTC.AddMilliseconds(Math.Floor(facade.host.Loop.RealtimeSinceStartup * 1000)) + debugTimeOffset
        : throw new IllegalStateException(
            "You are using time server proxy before it was initialized! You have to wait until it initialized");

    public DateTime GetLocalDateNow() => TimeZoneInfo.ConvertTimeFromUtc(GetUtcDateNow(), facade.host.Loop.Clock.LocalTimeZone);
}
