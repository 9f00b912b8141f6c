/*
 * Sends requests through RequestWatch and repeats them while the result allows it. The three
 * public calls for bundles, texts and forms differ only in how they make the request and read the
 * result; GetResponseRepeatingAsync holds the loop between them, with PauseBefore ahead of each
 * repeat, IsTurnOfAlternative choosing the host and NoteFailure keeping the counts for that
 * choice. These counts live as long as the client, so failures of one bundle steer the downloads
 * of the next.
 */
using System.Text;

namespace Storylamp.Game.Server;

/// <summary>
/// Repeats what failed through no fault of its own: up to five attempts with growing pauses, which end at once when a
/// connection is confirmed. Of two hosts, it prefers the one that fails less.
/// </summary>
public sealed class WebRequestClient(
    IFacade facade, IWebRequestFactory factory, IRequestDelayManager delays, InternetCheck internet,
    ServerPatience patience, ServerTroubles troubles) : IWebClient
{
    private const int MaxRequestAttempts = 5;
    private const int RequestTimeout = 50;
    private const int FailsDifferenceToForceAltCdn = 3;
    private const string DefaultErrorLogMsg = "An error occurred when sending a web request";

    private readonly RequestWatch _watch = new(facade, patience);
    /// <summary>
    /// The latest attempt for each bundle, by its id, so that a cancel reaches the request that is
    /// running now.
    /// </summary>
    private readonly Dictionary<string, IWebRequest> _cancelableRequests = [];
    private int _defaultCdnFailedRequests;
    private int _altCdnFailedRequests;

    public void SetDownloadProgressCallback(Action<string, float> callback) => _watch.DownloadProgress = callback;

    public void CancelBundleRequest(string bundleId) => _cancelableRequests.GetValueOrDefault(bundleId)?.Abort();

    public async Task<byte[]?> GetAssetBundleAsync(string bundleId, string bundleUrl, string? bundleUrlAlt = null, Predicate<byte[]>? isWhole = null)
    {
        Func<IWebRequest>? alternative =
            string.IsNullOrEmpty(bundleUrlAlt) ? null : () => factory.CreateSimpleWebRequest(bundleUrlAlt);
        try
        {
            var result = await GetResponseRepeatingAsync(() => factory.CreateSimpleWebRequest(bundleUrl), alternative, bundleId, isWhole: isWhole);
            using var request = result.Request;
            ExceptionIfNotSuccess(result, " Bundle failed to load");
            return result.isAborted ? null : request.data;
        }
        finally
        {
            // Removed however the download ends, so that a later cancel does not reach a request
            // that is already disposed.
            _cancelableRequests.Remove(bundleId);
        }
    }

    public async Task<string> GetStringAsync(string requestUrl, bool ignoreFailure = false)
    {
        var result = await GetResponseRepeatingAsync(
            () => factory.CreateSimpleWebRequest(requestUrl), ignoreFailure: ignoreFailure);
        using var request = result.Request;
        // Decoded before the check, since the text of a failed answer goes into the exception.
        var text = Encoding.UTF8.GetString(request.data);
        ExceptionIfNotSuccess(result, " Server error message:\n" + text);
        return text;
    }

    public async Task<BackendRequestResult<T>> PostFormDataAndReturnAsResult<T>(
        string requestUrl, MultipartFormDataContent requestContent) where T : class
    {
        var result = await GetResponseRepeatingAsync(() => factory.CreateWebRequestWithFormData(requestUrl, requestContent));
        using var request = result.Request;
        return AnswerReader.Read<T>(result, facade.host);
    }

    private void ExceptionIfNotSuccess(WebRequestResult result, string message)
    {
        // An abort was asked for and is no failure: it passes without log or exception, and
        // GetAssetBundleAsync makes null of it.
        if (result.isSuccess || result.isAborted)
            return;
        troubles.Tell("Failed request url: " + result.Request.url);
        throw new WebRequestException("Request failed to complete successfully." + message);
    }

    /// <summary>
    /// The caller owns the request in the returned result and must dispose it after reading the
    /// data; those of earlier attempts are disposed here. Each attempt needs a new request, hence
    /// the factories instead of a finished one.
    /// </summary>
    private async Task<WebRequestResult> GetResponseRepeatingAsync(
        Func<IWebRequest> create, Func<IWebRequest>? alternative = null, string? bundleId = null, bool ignoreFailure = false,
        Predicate<byte[]>? isWhole = null)
    {
        // Both values outlast an attempt: after a damaged file, the next attempt goes to the host
        // that was not used last.
        var (isAlternative, isDamaged) = (false, false);
        for (var attempt = 0; ; attempt++)
        {
            if (attempt > 0)
                await PauseBefore(attempt);
            // Where a damaged file came from, the next one is hardly better.
            isAlternative = alternative != null && (isDamaged ? !isAlternative : IsTurnOfAlternative(attempt));
            var request = isAlternative ? alternative!() : create();
            request.timeout = RequestTimeout;
            if (bundleId != null)
                _cancelableRequests[bundleId] = request;

            var result = await _watch.Send(request, bundleId);
            // Only a successful download is examined, and outside the frame loop, as the check may
            // go through the whole file.
            isDamaged = result.isSuccess && isWhole != null && !await Outside(() => isWhole(request.data));
            if (isDamaged)
                result = new WebRequestResult(request, new InvalidDataException("The file is damaged"));
            if (!result.canBeRepeated)
                return result;
            // Stands before the test for the last attempt, so that the final failure is logged and
            // counted too.
            if (!ignoreFailure)
                NoteFailure(result, attempt, alternative != null, isAlternative);
            // Attempts count from 0, so the fifth is number 4, and its failed result goes back to
            // the caller.
            if (attempt == MaxRequestAttempts - 1)
                return result;
            request.Dispose();
        }
    }

    private Task<bool> Outside(Func<bool> work) => facade.host.Loop.Outside(() => Task.FromResult(work()));

    /// <summary>
    /// Waits for the pause or the internet check, whichever ends first. A confirmed connection cuts
    /// the pause short, and a check still running when the pause ends does not hold up the attempt.
    /// Only a check that has ended with false stops the whole exchange, by an exception. For
    /// attempt 1 the pause is about 2 seconds, for attempt 4 about 10.
    /// </summary>
    private async Task PauseBefore(int attempt)
    {
        var check = internet.CheckInternetAsync();
        await Task.WhenAny(delays.Wait(delays.CalculateNextRetryDelayTime(attempt)), check);
        if (check.IsCompleted && !await check)
            throw new WebRequestException("No internet");
    }

    private bool IsTurnOfAlternative(int attempt)
    {
        // While the default host is fewer than 3 failures ahead, only attempts 2 and 4, the third
        // and fifth, go to the alternative. With 3 failures against 0 it is used from the first
        // attempt; its own failures narrow the gap, so 3 against 1 brings the default host back.
        if (_defaultCdnFailedRequests - _altCdnFailedRequests < FailsDifferenceToForceAltCdn)
            return attempt >= 2 && attempt % 2 == 0;
        Ovrix.LogWarning("Sending request in forced alternative cdn mode. "
            + $"Defualt cdn fails = {_defaultCdnFailedRequests}, alt cdn fails = {_altCdnFailedRequests}");
        return true;
    }

    private void NoteFailure(WebRequestResult result, int attempt, bool hasAlternative, bool isAlternative)
    {
        // A network failure is told once per reason until a server answers, while an HTTP failure
        // is logged at each attempt.
        if (result.isNetworkError)
            troubles.Tell($"No server answers: {result.error}");
        else
            Ovrix.LogWarning($"[Attempt {attempt + 1}] {DefaultErrorLogMsg} Error: '{result.error}' "
                + $"Response code: {result.responseCode}\nUrl: {result.Request.url}");
        // Without a second host nothing is counted, as there is no choice to steer.
        if (isAlternative)
            _altCdnFailedRequests++;
        else if (hasAlternative)
            _defaultCdnFailedRequests++;
    }
}
