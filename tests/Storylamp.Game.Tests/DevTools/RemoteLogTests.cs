/*
 * Checks that the log kept for developers takes lines from many threads, leaves out tokens, and
 * never stops the game's own logging when its file fails. Start registers the proxy with the game,
 * and Dispose removes it before the game goes.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Tests.DevTools;

public sealed class RemoteLogTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose()
    {
        _game.Facade.RemoveProxy(RemoteLogProxy.Name);
        _game.Dispose();
    }

    [Fact]
    public void It_holds_every_line_of_every_thread_and_no_token()
    {
        var log = Start();
        Parallel.For(0, 50, i => Ovrix.LogWarning($"""line {i} {"{"}"syncToken":"secret{i}","id":{i}{"}"}"""));
        Ovrix.LogError(new InvalidDataException("broken"));
        var text = log.Read();
        Assert.All(Enumerable.Range(0, 50), i => Assert.Contains($"line {i} ", text));
        Assert.DoesNotContain("secret", text);
        Assert.Matches("Exception - .* - broken - stackTrace ", text);
    }

    [Fact]
    public void A_log_that_cannot_be_written_does_not_keep_the_game_from_logging()
    {
        var log = Start();
        log.Clear();
        // A directory at the log's own path makes writing a file there fail. Clear comes first,
        // since CreateDirectory throws if a file of that name exists.
        Directory.CreateDirectory(log.LogPath);
        Ovrix.LogWarning("still here");
        Assert.Equal(["Warning [Ovrix] still here"], _game.Log);
    }

    private RemoteLogProxy Start()
    {
        var log = new RemoteLogProxy(_game.Facade);
        _game.Facade.RegisterProxy(log);
        return log;
    }
}
