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
        _loop.Start(_request.SendWebRequest);
    }

    [Fact]
    public void It_ends_when_its_time_is_up()
    {
        _clock.Advance(TimeSpan.FromSeconds(49));
        _loop.Step();
        Assert.False(_request.isDone);
        _clock.Advance(TimeSpan.FromSeconds(1));
        StepUntilDone();
        Assert.Equal((true, false, 0), (_request.isNetworkError, _request.isHttpError, _request.responseCode));
        Assert.NotEqual("Request aborted", _request.error);
    }

    [Fact]
    public void It_can_be_aborted()
    {
        _request.Abort();
        StepUntilDone();
        Assert.Equal((true, "Request aborted"), (_request.isNetworkError, _request.error));
    }

    private void StepUntilDone() => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            _loop.Step();
            return _request.isDone;
        },
        TimeSpan.FromSeconds(20)));

    private sealed class SilentNetwork : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(
            HttpRequestMessage request, CancellationToken cancellationToken)
        {
            await Task.Delay(Timeout.Infinite, cancellationToken);
            return new HttpResponseMessage();
        }
    }
}
