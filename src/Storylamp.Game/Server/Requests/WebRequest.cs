/*
 * Runs one HTTP exchange and keeps its outcome in properties. SendWebRequest hands Transfer to the
 * loop's Outside, then sets the status and data or the network error, and isDone last. Transfer
 * itself writes only the two progress fields, which can be read while it runs. Abort and the time
 * limit both stop it through one linked token. The timeout is read once, when sending starts, so
 * it must be set before.
 */
using Storylamp.Engine.Loop;

namespace Storylamp.Game.Server;

/// <summary>A request over HTTP. The transfer runs on other threads; its time limit follows the frame loop's clock.</summary>
public sealed class WebRequest(FrameLoop loop, HttpMessageInvoker http, HttpRequestMessage message) : IWebRequest
{
    public const string Aborted = "Request aborted";
    public const string TooLong = "The answer is too long";

    private const int BufferSize = 65536;

    /// <summary>Far more than anything that the game asks for: a place with many full pictures has some 40 megabytes.</summary>
    private const int LongestAnswer = 256 * 1024 * 1024;

    private readonly CancellationTokenSource _abort = new();
    /// <summary>
    /// Volatile, as the transfer writes it on one thread while the watcher reads it on another.
    /// </summary>
    private volatile float _downloadProgress;
    private volatile int _downloadedBytes;

    public string url => message.RequestUri!.AbsoluteUri;

    public int timeout { get; set; } = 50;

    public bool isDone { get; private set; }

    public float downloadProgress => _downloadProgress;

    public int downloadedBytes => _downloadedBytes;

    public long responseCode { get; private set; }

    public bool isHttpError => responseCode >= 400 && !isNetworkError;

    public bool isNetworkError { get; private set; }

    public string error { get; private set; } = "";

    public byte[] data { get; private set; } = [];

    public async Task SendWebRequest()
    {
        using var late = new CancellationTokenSource(TimeSpan.FromSeconds(timeout), loop.Clock);
        using var either = CancellationTokenSource.CreateLinkedTokenSource(_abort.Token, late.Token);
        try
        {
            (responseCode, data) = await loop.Outside(() => Transfer(either.Token));
            error = isHttpError ? $"HTTP status {responseCode}" : "";
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or OperationCanceledException)
        {
            // The status is still 0 here, even if headers had come, since status and data are
            // assigned together after a whole transfer.
            isNetworkError = true;
            // Both sources end in the same kind of exception, so they are asked which one fired;
            // an abort goes before a timeout.
            error = _abort.IsCancellationRequested ? Aborted
                : late.IsCancellationRequested ? "Request timeout" : exception.Message;
        }
        isDone = true;
    }

    public void Abort() => _abort.Cancel();

    public void Dispose() => message.Dispose();

    private async Task<(long Status, byte[] Data)> Transfer(CancellationToken cancel)
    {
        using var response = await http.SendAsync(message, cancel);
        await using var stream = await response.Content.ReadAsStreamAsync(cancel);
        var length = response.Content.Headers.ContentLength;
        // An unknown length is null and passes this test; the check in the loop then sets the
        // limit.
        if (length > LongestAnswer)
            throw new IOException(TooLong);
        using var received = new MemoryStream((int)(length ?? 0));
        var buffer = new byte[BufferSize];
        for (int count; (count = await stream.ReadAsync(buffer, cancel)) > 0;)
        {
            received.Write(buffer, 0, count);
            if (received.Length > LongestAnswer)
                throw new IOException(TooLong);
            _downloadedBytes = (int)received.Length;
            // With 1 of 4 megabytes received this gives 0.25. Without a known length it stays at
            // 0.5, which still tells the watcher that something has arrived.
            _downloadProgress = length > 0 ? Math.Min(1f, (float)received.Length / length.Value) : 0.5f;
        }
        return ((long)response.StatusCode, received.ToArray());
    }
}
