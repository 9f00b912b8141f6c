namespace Storylamp.Backend.Bench;

/// <summary>Players who play at the same time. Each has one request under way at most, and all stop when their time is over.</summary>
internal sealed class Crowd : IDisposable
{
    private const int StartingAtOnce = 32;

    private readonly HttpClient _server;
    private readonly SimulatedPlayer[] _players;

    public Crowd(Uri server, int players)
    {
        if (!server.IsLoopback)
            throw new ArgumentException("Only a server on this machine is put under load.", nameof(server));
        _server = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { BaseAddress = server, Timeout = TimeSpan.FromSeconds(60) };
        _players = [.. Enumerable.Range(0, players).Select(_ => new SimulatedPlayer(_server))];
    }

    /// <summary>How long each start took.</summary>
    public Task<Times> Start() => Measure(times => Parallel.ForEachAsync(
        _players, new ParallelOptions { MaxDegreeOfParallelism = StartingAtOnce }, async (player, _) => await times.Take(player.Start)));

    /// <summary>How long each upload took. Whoever gets no answer, as when the server is killed, starts again.</summary>
    /// <param name="time">For how long they play.</param>
    /// <param name="pause">Between two uploads of a player.</param>
    public Task<Times> Play(TimeSpan time, TimeSpan pause) => Measure(times => Task.WhenAll(_players.Select(async player =>
    {
        await Task.Delay(pause * Random.Shared.NextDouble());
        for (var hasFailed = false; times.Passed < time;)
        {
            try
            {
                if (hasFailed)
                    await player.Start();
                hasFailed = false;
                await times.Take(player.Upload);
            }
            catch (HttpRequestException)
            {
                times.NoteFailure();
                hasFailed = true;
                await Task.Delay(1000);
            }
            await Task.Delay(pause);
        }
    })));

    public void Dispose() => _server.Dispose();

    private static async Task<Times> Measure(Func<Times, Task> work)
    {
        var times = new Times();
        await work(times);
        times.End();
        return times;
    }
}
