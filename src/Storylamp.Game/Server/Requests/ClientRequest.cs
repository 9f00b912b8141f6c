namespace Storylamp.Game.Server;

/// <summary>
/// A call to a server: the class names the server and the method, its public fields are the arguments. Send it with
/// <see cref="SendAsync(IFacade)"/>.
/// </summary>
/// <typeparam name="T">The record that comes back.</typeparam>
public abstract class ClientRequest<T> where T : class
{
    /// <summary>The same for all attempts of one send, so that the server does the work once.</summary>
    public string _reqId = Guid.NewGuid().ToString();

    public abstract Endpoint endpoint { get; }

    /// <summary>The method's path, such as "sync/install".</summary>
    public abstract string method { get; }

    /// <summary>Makes the next send a new request in the server's eyes.</summary>
    public void UpdateRequestId() => _reqId = Guid.NewGuid().ToString();

    /// <exception cref="NetworkException">The server refused, or did not answer.</exception>
    /// <exception cref="ArgumentNullException">A field is absent that must not be; nothing was sent.</exception>
    public Task<T?> SendAsync(IFacade facade) => SendAsync(facade.GetNetworkClientWrapper());

    public async Task<T?> SendAsync(INetworkClient networkClient) =>
        await networkClient.SendRequest<T>(endpoint, method, RequestFields.Of(this));
}
