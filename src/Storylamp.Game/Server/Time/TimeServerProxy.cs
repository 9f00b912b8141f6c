namespace Storylamp.Game.Server;

/// <summary>
/// What time it is, by the server's clock. All rules of the game ask here, so that turning the device's clock changes
/// nothing.
/// </summary>
public sealed class TimeServerProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "TimeServerProxy";
    public const string TimeServerInitializedEvent = "TimeServerInitializedEvent";

    /// <summary>By how much the device's clock may run away from its count of seconds before the server is asked again.</summary>
    private static readonly TimeSpan Tolerance = TimeSpan.FromSeconds(10);

    private const double SecondsToNextTry = 30;

    private DateTime _startupTimeUTC;
    private TimeSpan _deviceLead;
    private bool _isAsking;

    /// <summary>Whether no server has told the time yet, and the game goes by the device's clock.</summary>
    private bool _isGuessed;

    public bool isInitialized { get; private set; }

    /// <summary>
    /// Whether this is a server's time. Before that, nothing that the player has paid or earned ends: the device's clock may be
    /// ahead, and what has ended does not come back.
    /// </summary>
    public bool isKnown => isInitialized && !_isGuessed;

    /// <summary>How far developers have set the game's clocks ahead, this one and the device's; zero for players.</summary>
    public TimeSpan debugTimeOffset
    {
        get => facade.host.Clock.Offset;
        set => facade.host.Clock.Offset = value;
    }

    /// <summary>How far the device's clock is ahead of this one.</summary>
    public TimeSpan deviceLead => facade.host.Clock.GetUtcNow().UtcDateTime - GetUtcDateNow();

    /// <summary>
    /// Takes the server's time; it then goes on with the count of seconds. Where the game goes on without a server, the device's
    /// clock must do until one answers.
    /// </summary>
    public async Task Initialize()
    {
        if (isInitialized)
            return;
        try
        {
            await TakeServerTime();
        }
        catch (WebRequestException exception) when (facade.GetConfigServerDataProxy().canGoWithout)
        {
            Ovrix.LogWarning($"The device's clock is used: {exception.Message}");
            SetStartupTime(facade.host.Clock.GetUtcNow().UtcDateTime - debugTimeOffset - TimeSpan.FromSeconds(facade.host.Loop.RealtimeSinceStartup));
            _isGuessed = true;
        }
        SendNotification(TimeServerInitializedEvent);
    }

    /// <summary>
    /// The count of seconds stands still while the computer sleeps, and the device's clock does not. When they no longer
    /// agree, only the server knows what time it is.
    /// </summary>
    /// <returns>Whether the server was asked.</returns>
    public async Task<bool> AskAgainIfNeeded()
    {
        if (_isAsking || (!_isGuessed && (deviceLead - _deviceLead).Duration() < Tolerance))
            return false;
        _isAsking = true;
        try
        {
            await facade.GetConfigServerDataProxy().UpdateConfigData();
            await TakeServerTime();
            return true;
        }
        catch (WebRequestException exception)
        {
            facade.GetNetworkClientWrapper().Troubles.Explain(exception);
            await facade.host.Loop.RealSeconds(SecondsToNextTry);
            return false;
        }
        finally
        {
            _isAsking = false;
        }
    }

    /// <summary>Sets the clock: the moment that it was when the game started.</summary>
    public void SetStartupTime(DateTime utc)
    {
        _startupTimeUTC = utc;
        (isInitialized, _isGuessed) = (true, false);
        _deviceLead = deviceLead;
    }

    /// <exception cref="IllegalStateException">The time is not known yet; wait for <see cref="Initialize"/>.</exception>
    public DateTime GetUtcDateNow() => isInitialized
        ? _startupTimeUTC.AddMilliseconds(Math.Floor(facade.host.Loop.RealtimeSinceStartup * 1000)) + debugTimeOffset
        : throw new IllegalStateException(
            "You are using time server proxy before it was initialized! You have to wait until it initialized");

    public DateTime GetLocalDateNow() => TimeZoneInfo.ConvertTimeFromUtc(GetUtcDateNow(), facade.host.Loop.Clock.LocalTimeZone);

    private async Task TakeServerTime()
    {
        var server = facade.GetConfigServerDataProxy();
        var told = (await server.GetServerData()).timestamp.UnixMillisecondsToUtcDateTime();
        SetStartupTime(told - server.loadedSinceStartup);
    }
}
