namespace Storylamp.Backend;

/// <summary>Leaves signals to the program that the server runs in, so that "stop" ends the program and not the server alone.</summary>
internal sealed class GuestLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
