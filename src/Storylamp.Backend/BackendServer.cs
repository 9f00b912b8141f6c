using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Storylamp.Backend;

/// <summary>
/// The running backend. Its address is known as soon as <see cref="Start"/> returns, while the server itself starts on
/// another thread; a request that comes too early waits until it is answered.
/// </summary>
public sealed class BackendServer : IAsyncDisposable
{
    private const int Backlog = 512;

    private readonly BackendOptions _options;
    private readonly Socket _socket;
    private readonly Lazy<BackendServices> _services;
    private readonly Task<IAsyncDisposable> _host;

    private BackendServer(BackendOptions options)
    {
        _options = options;
        _services = new Lazy<BackendServices>(() => new BackendServices(options));
        _socket = new Socket(options.Address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        _socket.Bind(new IPEndPoint(options.Address, options.Port));
        _socket.Listen(Backlog);
        Address = options.PublicUrl ?? new Uri($"http://{FindReachable((IPEndPoint)_socket.LocalEndPoint!)}");
        _host = Task.Run(Run);
    }

    /// <summary>What games are started with.</summary>
    public Uri Address { get; }

    public BackendServices Services => _services.Value;

    /// <summary>Done when the server answers; failed when it cannot.</summary>
    public Task Running => _host;

    /// <exception cref="SocketException">The port is taken, or the address is not this machine's.</exception>
    public static BackendServer Start(BackendOptions options) => new(options);

    public async ValueTask DisposeAsync()
    {
        await _host.ContinueWith(_ => { }, TaskScheduler.Default).ConfigureAwait(false);
        if (_host.IsCompletedSuccessfully)
            await _host.Result.DisposeAsync().ConfigureAwait(false);
        _socket.Dispose();
        Services.Dispose();
    }

    /// <summary>A server that listens everywhere is called by one of the machine's addresses.</summary>
    private static IPEndPoint FindReachable(IPEndPoint bound) => !bound.Address.Equals(IPAddress.Any) && !bound.Address.Equals(IPAddress.IPv6Any) ? bound : new IPEndPoint(
        NetworkInterface.GetAllNetworkInterfaces()
            .Where(network => network.OperationalStatus == OperationalStatus.Up)
            .SelectMany(network => network.GetIPProperties().UnicastAddresses, (_, found) => found.Address)
            .FirstOrDefault(
                address => address.AddressFamily == bound.AddressFamily && !IPAddress.IsLoopback(address) && !address.IsIPv6LinkLocal,
                bound.AddressFamily == AddressFamily.InterNetwork ? IPAddress.Loopback : IPAddress.IPv6Loopback),
        bound.Port);

    private async Task<IAsyncDisposable> Run()
    {
        try
        {
            return await WebHost.Start(_socket, Services);
        }
        catch (Exception exception)
        {
            _socket.Dispose();
            _options.OnFailure(exception);
            throw;
        }
    }
}
