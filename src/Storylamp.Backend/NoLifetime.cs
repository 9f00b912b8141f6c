namespace Storylamp.Backend;

/// <summary>Leaves signals such as Ctrl+C to the program around the server, which may be the game.</summary>
internal sealed class NoLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
