/*
 * Checks how a single web request ends when its time is up, when it is aborted and when its answer
 * has no end. The constructor starts a request on a frame loop with a fake clock, over a handler
 * that never answers. Time passes only through Advance, and the request takes notice only when the
 * loop steps. The last test starts a request of its own over an endless stream.
 */
using Microsoft.Extensions.Time.Testing;
using Storylamp.Engine.Loop;

namespace Storylamp.Game.Tests.Server;

public sealed class WebRequestTests
{
    private readonly FakeTimeProvider _clock = new();
    private readonly FrameLoop _loop;
    private readonly WebRequest _request;

    public WebRequestTests()
    {
        _loop = new FrameLoop(_clock);
        var network = new HttpMessageInvoker(new SilentNetwork());
        _request = new WebRequest(_loop, network, new HttpRequestMessage(HttpMethod.Get, "http://nowhere")) { timeout = 50 };
        // Starts the request before each test, so the 50 seconds count from the clock's present
        // time.
        _loop.Start(_request.SendWebRequest);
    }

    [Fact]
    public void It_ends_when_its_time_is_up()
    {
        _clock.Advance(TimeSpan.FromSeconds(49));
        _loop.Step();
        Assert.False(_request.isDone);
        // Brings the clock to exactly 50 seconds, the timeout itself; one second earlier the
        // request was still running.
        _clock.Advance(TimeSpan.FromSeconds(1));
        StepUntilDone();
        Assert.Equal((true, false, 0), (_request.isNetworkError, _request.isHttpError, _request.responseCode));
        // A timeout and an abort are both network errors, so only the text tells them apart.
        Assert.NotEqual("Request aborted", _request.error);
    }

    [Fact]
    public void It_can_be_aborted()
    {
        _request.Abort();
        StepUntilDone();
        Assert.Equal((true, "Request aborted"), (_request.isNetworkError, _request.error));
    }

    [Fact]
    public void An_endless_answer_is_not_read_to_its_end()
    {
        var request = new WebRequest(_loop, new HttpMessageInvoker(new EndlessNetwork()), new HttpRequestMessage(HttpMethod.Get, "http://nowhere"));
        _loop.Start(request.SendWebRequest);
        // The clock stands still here, so the length of the answer must end the request and not a
        // timeout.
        StepUntilDone(request);
        Assert.Equal((true, "The answer is too long"), (request.isNetworkError, request.error));
    }

    /// <summary>
    /// The cancellation and the reading may finish on other threads, so the loop is stepped again
    /// and again until the request notices. The limit of 20 seconds is real time and keeps a
    /// hanging request from blocking the test run.
    /// </summary>
    private void StepUntilDone(WebRequest? request = null) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            _loop.Step();
            return (request ?? _request).isDone;
        },
        TimeSpan.FromSeconds(20)));

    private sealed class EndlessNetwork : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage { Content = new StreamContent(new EndlessStream()) });
    }

    /// <summary>
    /// Claims to fill every buffer and never returns 0, which would mean the end. Both asynchronous
    /// overloads are replaced, since the inherited ones would report the end of an empty stream at
    /// once.
    /// </summary>
    private sealed class EndlessStream : MemoryStream
    {
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default) =>
            new(buffer.Length);

        public override Task<int> ReadAsync(byte[] buffer, int offset, int count, CancellationToken cancellationToken) =>
            Task.FromResult(count);
    }

    private sealed class SilentNetwork : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(
            HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // Ends only by cancellation, which throws here, so the response below is never
            // returned.
            await Task.Delay(Timeout.Infinite, cancellationToken);
            return new HttpResponseMessage();
        }
    }
}
