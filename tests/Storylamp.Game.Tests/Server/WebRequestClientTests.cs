/*
 * Checks how the web client repeats requests, changes hosts, gives up and reports errors, all
 * against a scripted network. Answer maps a URL to a status and a text, and null means that no
 * answer comes. The network records requests in Sent and the waits between them in Pauses, while
 * IsConnected decides what the connection check finds. Everything runs on the game's loop, so long
 * waits cost no real time.
 */
using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Server;

public sealed class WebRequestClientTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ScriptedNetwork _network;
    private readonly ServerPatience _patience;
    private readonly WebRequestClient _client;

    public WebRequestClientTests()
    {
        _network = new ScriptedNetwork(_game.Host.Loop);
        _patience = new ServerPatience(_game.Host.Loop);
        // Client, network, pauses and patience share one loop, so RunFor moves them all together.
        // The connection check uses the same scripted network.
        _client = new WebRequestClient(
            _game.Facade, _network, new ExponentialRequestDelayManager(_game.Host.Loop, _game.Host.Random), new InternetCheck(_network, ["check"]),
            _patience, new ServerTroubles());
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_tries_five_times_with_growing_pauses()
    {
        // A request is in Sent before its answer is chosen, so the fifth one sees a count of 5 and
        // succeeds.
        _network.Answer = _ => _network.Sent.Count < 5 ? (503, "") : (200, "at last");
        Assert.Equal("at last", _game.Run(() => _client.GetStringAsync("page")));
        // Four pauses lie between five attempts. They double from 2 to 8, and the next is held at
        // 10 instead of 16. Floor drops the part below a second.
        Assert.Equal([2, 4, 8, 10], _network.Pauses.Select(Math.Floor));
        // Cuts the nine characters of "Attempt 1" out of each log line, so a change to the text
        // before them breaks this check.
        Assert.Equal(["Attempt 1", "Attempt 2", "Attempt 3", "Attempt 4"], _game.Log.Select(line => line[17..26]));
    }

    [Fact]
    public void A_confirmed_connection_cuts_the_pause_short()
    {
        _network.IsConnected = true;
        _network.Answer = _ => (500, "out of order");
        var failure = Assert.Throws<WebRequestException>(() => _game.Run(() => _client.GetStringAsync("page")));
        Assert.Equal("Request failed to complete successfully. Server error message:\nout of order", failure.Message);
        Assert.Equal(5, _network.Sent.Count);
        // The same pauses would last 2 to 10 seconds without a confirmed connection; here none
        // exceeds half a second.
        Assert.All(_network.Pauses, pause => Assert.InRange(pause, 0, 0.5));
    }

    [Fact]
    public void Without_a_connection_it_gives_up_after_the_first_attempt()
    {
        _network.IsConnected = false;
        _network.Answer = _ => (0, "");
        var failure = Assert.Throws<WebRequestException>(() => _game.Run(() => _client.GetStringAsync("page")));
        Assert.Equal("No internet", failure.Message);
        Assert.Single(_network.Sent);
    }

    /// <summary>
    /// A 4xx status means the request itself is refused, so repeating it is useless; 408, a
    /// timeout, is the exception. Status 0 means no answer, and it is repeated here because the
    /// connection check succeeds.
    /// </summary>
    [Theory]
    [InlineData(400, 1)]
    [InlineData(404, 1)]
    [InlineData(408, 5)]
    [InlineData(599, 5)]
    [InlineData(0, 5)]
    public void Only_failures_of_the_server_and_the_network_are_worth_another_attempt(int status, int attempts)
    {
        _network.IsConnected = true;
        _network.Answer = _ => (status, "");
        Assert.Throws<WebRequestException>(() => _game.Run(() => _client.GetStringAsync("page")));
        Assert.Equal(attempts, _network.Sent.Count);
    }

    [Fact]
    public void A_bundle_comes_from_the_other_host_at_the_third_and_fifth_attempt_and_then_from_the_one_that_works()
    {
        _network.IsConnected = true;
        // Attempts 1, 2 and 4 go to "home". Attempt 3 goes to "away" but is only the third
        // request, so it fails too; attempt 5 goes to "away" and succeeds.
        _network.Answer = url => url == "home" || _network.Sent.Count < 5 ? (503, "") : (200, "bundle");
        _game.Run(() => _client.GetAssetBundleAsync("cover", "home", "away"));
        Assert.Equal(["home", "home", "away", "home", "away"], _network.Sent.Select(sent => sent.Url));

        _network.Sent.Clear();
        _network.Answer = url => url == "home" ? (503, "") : (200, "bundle");
        _game.Run(() => _client.GetAssetBundleAsync("music", "home", "away"));
        _game.Run(() => _client.GetAssetBundleAsync("story", "home", "away"));
        // "music" still tries "home" first but changes hosts after one failure. "story" then
        // starts at "away", the host that worked last.
        Assert.Equal(["home", "away", "away"], _network.Sent.Select(sent => sent.Url));
    }

    [Fact]
    public void A_damaged_bundle_is_fetched_again_from_the_other_host()
    {
        _network.IsConnected = true;
        _network.Answer = url => (200, url == "home" ? "rubbish" : "bundle");
        // The last argument judges the file: "rubbish" has seven bytes and "bundle" six. A damaged
        // file changes the host at once, while a 503 gets a second try at the same one.
        var bundle = _game.Run(() => _client.GetAssetBundleAsync("cover", "home", "away", file => file.Length == "bundle".Length));
        Assert.Equal("bundle"u8.ToArray(), bundle);
        Assert.Equal(["home", "away"], _network.Sent.Select(sent => sent.Url));
    }

    [Fact]
    public void A_bundle_that_is_damaged_everywhere_is_an_error()
    {
        _network.IsConnected = true;
        Assert.Throws<WebRequestException>(() => _game.Run(() => _client.GetAssetBundleAsync("cover", "home", "away", _ => false)));
        Assert.Equal(["home", "away", "home", "away", "home"], _network.Sent.Select(sent => sent.Url));
    }

    [Fact]
    public void While_the_player_can_only_wait_silence_is_borne_for_twenty_seconds_and_then_for_two()
    {
        _network.Answer = _ => null;
        _patience.Limit();
        // The first silent request uses up the 20 seconds, and each later one gets only 2. Three
        // calls send three requests, so a silent one is not repeated while the limit holds.
        foreach (var seconds in (double[])[20, 2, 2])
        {
            var start = _game.Host.Loop.UnscaledTime;
            Assert.Throws<WebRequestException>(() => _game.Run(() => _client.GetStringAsync("page")));
            Assert.InRange(_game.Host.Loop.UnscaledTime - start, seconds, seconds + 0.5);
        }
        Assert.Equal(3, _network.Sent.Count);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(1000, false)]
    public void A_server_that_trickles_is_given_up_like_a_silent_one_but_a_slow_line_is_not(double bytesPerSecond, bool isGivenUp)
    {
        _network.Answer = _ => null;
        // With no finished answer, only the flow of bytes tells the cases apart. Both downloads
        // still run after 19 seconds, and by 21 only the one at 1 byte per second has failed.
        _network.BytesPerSecond = bytesPerSecond;
        _patience.Limit();
        Task? download = null;
        _game.Host.Loop.Start(() => download = _client.GetAssetBundleAsync("cover", "home"));
        _game.RunFor(19);
        Assert.False(download!.IsCompleted);
        _game.RunFor(2);
        Assert.Equal(isGivenUp, download.IsFaulted);
    }

    [Fact]
    public void A_cancelled_bundle_gives_nothing_and_no_error()
    {
        _network.Answer = _ => null;
        var bundle = _game.Run(async () =>
        {
            var download = _client.GetAssetBundleAsync("cover", "home");
            await _game.Host.Loop.RealSeconds(1);
            // Cancels by the bundle's name while the request is under way. The waiting call then
            // returns null instead of throwing, and no new attempt follows.
            _client.CancelBundleRequest("cover");
            return await download;
        });
        Assert.Null(bundle);
        Assert.Single(_network.Sent);
    }

    [Fact]
    public void A_request_that_cannot_even_start_is_a_failure()
    {
        _network.IsConnected = true;
        // The exception does not reach the caller. It is treated like a network failure, tried
        // five times, and its message becomes the error code.
        _network.Answer = _ => throw new InvalidOperationException("no socket");
        var result = _game.Run(() => _client.PostFormDataAndReturnAsResult<BackendServerError>("page", new()));
        Assert.Equal((false, "no socket"), (result.isSuccess, result.error?.code));
        Assert.Equal(5, _network.Sent.Count);
    }

    [Fact]
    public void A_request_that_does_not_move_for_a_minute_is_reported_once()
    {
        _game.Listen(ServerNotifications.RequestFreezeNotification);
        _network.Answer = _ => null;
        _game.Host.Loop.Start(() => _client.GetStringAsync("page"));
        _game.RunFor(59);
        Assert.Empty(_game.Heard);
        // This makes 129 seconds in all, past a second full minute, so a report for every minute
        // would be heard twice.
        _game.RunFor(70);
        Assert.Single(_game.Heard);
    }

    /// <summary>
    /// An empty 200 is still a failure, a 502 without a body gets a code of its own, and the 409
    /// passes on the code from its JSON. In the last case httpCode is no number, so parsing fails,
    /// and the text of the answer must appear neither in the log nor in the debug message.
    /// </summary>
    [Theory]
    [InlineData(200, "", "Empty response")]
    [InlineData(502, "", "broken")]
    [InlineData(409, """{"code":"STATE_CONFLICT","httpCode":409}""", "STATE_CONFLICT")]
    [InlineData(200, """{"httpCode":"secret"}""", "Parsing error")]
    public void Every_answer_that_is_none_has_an_error_code(int status, string text, string code)
    {
        _network.IsConnected = true;
        _network.Answer = _ => (status, text);
        var result = _game.Run(() => _client.PostFormDataAndReturnAsResult<BackendServerError>("page", new()));
        Assert.Equal((code, status), (result.error?.code, result.error?.httpCode));
        Assert.DoesNotContain(_game.Log, line => line.Contains("secret"));
        Assert.DoesNotContain("secret", result.error!.debugMessage);
    }
}
