/*
 * Checks how ConfigServerDataProxy finds the server configuration by asking several addresses,
 * shares a running search and keeps its last good result. A ScriptedNetwork on the game's loop
 * gives the answers set in Answer and records each request in Sent. Tests change Answer between
 * calls to make a search succeed or fail.
 */
using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Server;

public sealed class ConfigurationTests : IDisposable
{
    /// <summary>
    /// The dollar sign is a placeholder that a test can replace with a country code.
    /// </summary>
    private const string Valid = """
        {"timestamp":1,"bundleApiServer":"b","bundleCloudRoot":"c","promoApiServer":"p","syncApiServer":"s","broApiServer":"o",
        "pmtApiServer":"m","countryCode":"$"}
        """;

    private readonly TestGame _game = new();
    private readonly ScriptedNetwork _network;
    private readonly ConfigServerDataProxy _proxy;

    public ConfigurationTests()
    {
        _network = new ScriptedNetwork(_game.Host.Loop) { IsConnected = true };
        var configuration = new VelvetineNetworkConfiguration(
            new Uri("http://one"), new Uri("http://two"), new Uri("http://three"));
        _game.Facade.RegisterProxy(new NetworkClientWrapper(_game.Facade, configuration, _network));
        _proxy = new ConfigServerDataProxy(_game.Facade, configuration);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void All_servers_are_asked_at_once_and_the_first_usable_answer_counts()
    {
        // The first answers without the needed fields, the second gives no answer, and so the
        // third one's "DE" counts.
        _network.Answer = url => url.Contains("one") ? (200, "{}") : url.Contains("two") ? null : (200, Valid.Replace("$", "DE"));
        _game.Run(_proxy.UpdateConfigData);
        Assert.Equal("DE", _proxy.GetCountryCode());
        Assert.Equal(["http://one", "http://two", "http://three"], _network.Sent.Select(sent => sent.Url.Split("/story")[0]));
        Assert.EndsWith($"/storyproject/conf/ANDROID/Android|{Version.Application}/PROD", _network.Sent[0].Url);
    }

    [Fact]
    public void Those_who_ask_together_share_one_search()
    {
        _network.Answer = _ => (200, Valid);
        var both = _game.Run(() => Task.WhenAll(_proxy.GetServerData(), _proxy.GetServerData()));
        Assert.Same(both[0], both[1]);
        // Three addresses asked once each; two separate searches would have sent six requests.
        Assert.Equal(3, _network.Sent.Count);
    }

    [Fact]
    public void A_failed_search_leaves_what_was_known_and_the_next_one_starts_anew()
    {
        _network.Answer = _ => (404, "");
        Assert.Throws<WebRequestException>(() => _game.Run(_proxy.UpdateConfigData));
        _network.Answer = _ => (200, Valid);
        var known = _game.Run(_proxy.GetServerData);
        // Status 200 is not enough: a body that cannot be read as configuration fails the search
        // as well.
        _network.Answer = _ => (200, "<html>");
        var failure = Assert.Throws<WebRequestException>(() => _game.Run(_proxy.UpdateConfigData));
        Assert.Equal("Couldn't load config from all available uris", failure.Message);
        // Answer still gives the unusable page, so the same object can only come from what was
        // kept.
        Assert.Same(known, _game.Run(_proxy.GetServerData));
    }

    [Fact]
    public void Missing_periods_have_their_defaults_and_an_empty_message_is_none()
    {
        // Replaces the timestamp's name with a message followed by that name, so the JSON stays
        // valid. The message has a text but an empty type, and that makes it count as none.
        const string EmptyMessage = """ "messageToClient":{"message":"x","type":""},"timestamp" """;
        _network.Answer = _ => (200, Valid.Replace("\"timestamp\"", EmptyMessage));
        var data = _game.Run(_proxy.GetServerData);
        Assert.Equal((10, 20, false), (data.syncApiServerPeriodSec, data.switchAltTimeoutSec, data.hasUserMessage));
    }
}
