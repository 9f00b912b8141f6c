
/*
 * Running markers live in a dictionary under a fresh key, which the caller keeps and later passes
 * back to finish or cancel. Starting and stopping both send the marker itself as a notification.
 * In between, each frame of the loop raises the longest frame time of the running markers, and a
 * change of focus flags them. OnRemove ends the link to the loop that the constructor made.
 */
namespace Storylamp.Game.Analytics;

/// <summary>Times named operations and reports their start, finish and cancelling.</summary>
public sealed class TimeMarkersProxy : Proxy
{
    public const string Name = "TimeMarkerProxy";
    public const string TimeMarkerStartEvent = "TimeMarkerStartEvent";
    public const string TimeMarkerCancelEvent = "TimeMarkerCancelEvent";
    public const string TimeMarkerFinishEvent = "TimeMarkerFinishEvent";

    private const string Channel = "Time Markers";

    private readonly Dictionary<string, TimeMarkerVO> _timeMarkerByKey = [];
    private string _appLoadingKey = "";
    private bool _hasFocus = true;

    public TimeMarkersProxy(IFacade facade)
        : base(Name, facade)
    {
        facade.host.Loop.Updating += MeasureFrame;
    }

    /// <summary>One for each run of the game.</summary>
    public string randomSessionKey { get; } = Guid.NewGuid().ToString();

    private float Now => (float)facade.host.Loop.RealtimeSinceStartup;

    public string StartMarkerAndReturnKey(string name, params (string name, object value)[] customParameters)
    {
        // OnFocusChanged reaches only markers that already run, so one begun without focus has to
        // be flagged here.
        var marker = new TimeMarkerVO
        {
            name = name,
            key = Guid.NewGuid().ToString(),
            startTimeSinceStartup = Now,
            customParameters = customParameters,
            incorrectDeltaTime = !_hasFocus,
        };
        _timeMarkerByKey.Add(marker.key, marker);
        SendNotification(TimeMarkerStartEvent, marker);
        return marker.key;
    }

    public void FinishMarker(string? key, params (string name, object value)[] customParameters) =>
        Stop(key, TimeMarkerFinishEvent, customParameters);

    public void CancelMarker(string? key, params (string name, object value)[] customParameters) =>
        Stop(key, TimeMarkerCancelEvent, customParameters);

    public void FinishDownloadingMarker(
        string? key, ulong downloadedBytes, float downloadTime, params (string name, object value)[] customParameters)
    {
        // A time of zero or less gives speed 0 instead of a division by zero; 1000 bytes in 4
        // seconds give 250.
        var speed = downloadTime > 0 ? (long)MathF.Round(downloadedBytes / downloadTime) : 0;
        FinishMarker(key, [.. customParameters, ("bytes_per_second", speed), ("downloaded_bytes", downloadedBytes)]);
    }

    public void StartAppLoadingMarker() =>
        _appLoadingKey = StartMarkerAndReturnKey("app_loading", ("most_likely_first_session", IsFirstSession()));

    public void FinishAppLoadingMarker()
    {
        FinishMarker(_appLoadingKey, ("is_first_session", IsFirstSession()));
        // With the key emptied, a second call does nothing, because Stop ignores an empty key.
        _appLoadingKey = "";
    }

    public void OnFocusChanged(bool hasFocus)
    {
        _hasFocus = hasFocus;
        // Losing focus and getting it back both spoil the frame times, so the flag is set either
        // way and stays set.
        foreach (var marker in _timeMarkerByKey.Values)
            marker.incorrectDeltaTime = true;
    }

    public override void OnRemove() => facade.host.Loop.Updating -= MeasureFrame;

    private void Stop(string? key, string notification, (string name, object value)[] customParameters)
    {
        // An empty key means that nothing was started, so this passes without a warning.
        if (string.IsNullOrEmpty(key))
            return;
        // The marker is removed before anyone is told, so a key works once; a second stop only
        // logs.
        if (!_timeMarkerByKey.Remove(key, out var marker))
        {
            Ovrix.LogWarning($"Can't stop marker «{key}» because it is null", Channel);
            return;
        }
        // These replace the parameters given at the start, they are not merged with them.
        marker.customParameters = customParameters;
        marker.stopTimeSinceStartup = Now;
        marker.duration = marker.stopTimeSinceStartup - marker.startTimeSinceStartup;
        SendNotification(notification, marker);
    }

    private void MeasureFrame()
    {
        var delta = (float)facade.host.Loop.UnscaledDeltaTime;
        foreach (var marker in _timeMarkerByKey.Values)
            marker.longestDeltaTime = Math.Max(marker.longestDeltaTime, delta);
    }

    private bool IsFirstSession() => facade.GetPlayerPlaythroughProgressProxy().isFirstSession;
}
