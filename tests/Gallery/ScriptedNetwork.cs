using System.Text;
using Storylamp.Engine.Loop;
using Storylamp.Game.Server;
using MultipartFormDataContent = Storylamp.Game.Server.MultipartFormDataContent;

namespace Storylamp.Gallery;

/// <summary>A network that answers as a test or scene says, and remembers what was asked and when.</summary>
public sealed class ScriptedNetwork(FrameLoop loop) : IWebRequestFactory
{
    /// <summary>The answer to an address; a status of 0 is a failed network, null an answer that never comes.</summary>
    public Func<string, (int Status, string Text)?> Answer { get; set; } = _ => (200, "fine");

    /// <summary>What the internet check gets to hear; null leaves it without an answer.</summary>
    public bool? IsConnected { get; set; }

    /// <summary>How fast an answer arrives that never ends.</summary>
    public double BytesPerSecond { get; set; }

    public List<(string Url, double Time)> Sent { get; } = [];

    public IEnumerable<double> Pauses => Sent.Zip(Sent.Skip(1), (first, next) => next.Time - first.Time);

    private double Now => loop.UnscaledTime;

    public IWebRequest CreateSimpleWebRequest(string url) => new Request(this, url);

    public IWebRequest CreateHeadWebRequest(string url) => new Request(this, null);

    public IWebRequest CreateWebRequestWithFormData(string requestUrl, MultipartFormDataContent content) =>
        new Request(this, requestUrl);

    private sealed class Request(ScriptedNetwork network, string? asked) : IWebRequest
    {
        private readonly TaskCompletionSource _done = new();
        private double _sent;

        public string url => asked ?? "check";

        public int timeout { get; set; }

        public bool isDone => _done.Task.IsCompleted;

        public float downloadProgress => 0;

        public int downloadedBytes => asked == null ? 0 : (int)((network.Now - _sent) * network.BytesPerSecond);

        public long responseCode { get; private set; }

        public bool isHttpError => responseCode >= 400;

        public bool isNetworkError => isDone && responseCode == 0;

        public string error { get; private set; } = "";

        public byte[] data { get; private set; } = [];

        public Task SendWebRequest()
        {
            var answer = asked == null ? Check() : Ask();
            if (answer is not { } known)
                return _done.Task;
            responseCode = known.Status;
            error = known.Status is 200 ? "" : "broken";
            data = Encoding.UTF8.GetBytes(known.Text);
            _done.SetResult();
            return _done.Task;
        }

        public void Abort()
        {
            error = WebRequest.Aborted;
            _done.TrySetResult();
        }

        public void Dispose()
        {
        }

        private (int Status, string Text)? Check() => network.IsConnected is { } connected ? (connected ? 200 : 0, "") : null;

        private (int Status, string Text)? Ask()
        {
            _sent = network.Now;
            network.Sent.Add((url, _sent));
            return network.Answer(url);
        }
    }
}
