/*
 * Starts a request, then looks at it every 0.1 seconds until it ends or patience runs out. Watch
 * returns early when the wait is over, which Send sees by the unfinished task and hands to GiveUp.
 * Along the way Watch feeds arrived bytes to the shared patience, tells the progress of bundles
 * and announces a freeze at most once per request.
 */
namespace Storylamp.Game.Server;

/// <summary>Sends one request and watches it until it is done.</summary>
internal sealed class RequestWatch(IFacade facade, ServerPatience patience)
{
    private const double PollSeconds = 0.1;
    private const int RequestFreezeCheckTimeout = 60;

    public Action<string, float>? DownloadProgress { get; set; }

    public async Task<WebRequestResult> Send(IWebRequest request, string? bundleId)
    {
        try
        {
            var sending = request.SendWebRequest();
            await Watch(request, sending, bundleId);
            if (!sending.IsCompleted)
                return GiveUp(request);
            // A status of 0 means that no server answered; any other, an error status too,
            // restores the patience.
            if (request.responseCode > 0)
                patience.NoteAnswer();
            return new WebRequestResult(request);
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
            request.Abort();
            return new WebRequestResult(request, exception);
        }
    }

    private static WebRequestResult GiveUp(IWebRequest request)
    {
        request.Abort();
        return new WebRequestResult(request, new TimeoutException(WebRequestResult.GivenUp));
    }

    /// <summary>Ends when the request does, or when it is not worth waiting any longer.</summary>
    private async Task Watch(IWebRequest request, Task sending, string? bundleId)
    {
        var loop = facade.host.Loop;
        var start = loop.UnscaledTime;
        var lastSignOfLife = start;
        var arrived = 0;
        var isFreezeReported = false;
        while (!sending.IsCompleted)
        {
            TellProgress(bundleId, request.downloadProgress);
            // Only the growth since the last look is passed on: 3000 bytes, then 5000 in all, are
            // noted as 3000 and 2000.
            patience.NoteProgress(request.downloadedBytes - arrived);
            arrived = request.downloadedBytes;
            if (patience.IsOver(start))
                return;
            // Progress stays above 0 once content has arrived, so a freeze is reported only while
            // nothing has come for 60 seconds.
            if (request.downloadProgress > 0)
                lastSignOfLife = loop.UnscaledTime;
            else if (!isFreezeReported && loop.UnscaledTime >= lastSignOfLife + RequestFreezeCheckTimeout)
            {
                isFreezeReported = true;
                ReportFreeze(request.url);
            }
            await Task.WhenAny(sending, loop.RealSeconds(PollSeconds));
        }
        // The task has ended already; awaiting it passes a failure on to the catch in Send.
        await sending;
        TellProgress(bundleId, 1);
    }

    private void TellProgress(string? bundleId, float progress)
    {
        if (bundleId != null)
            DownloadProgress?.Invoke(bundleId, progress);
    }

    private void ReportFreeze(string url)
    {
        Ovrix.LogWarning(
            $"Request appears to be hanging after {RequestFreezeCheckTimeout} seconds, sending analytics event; url = {url}");
        facade.SendNotification(ServerNotifications.RequestFreezeNotification, url);
    }
}
