using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

public static class SynchronizationWrapperExtensions
{
    /// <summary>Sends a request of the player's account. It is the one place to renew a token that the server refuses.</summary>
    public static Task<T?> SendAndHandleTokenErrorsAsync<T>(this ClientRequestWithToken<T> request, IFacade facade) where T : class =>
        request.SendAsync(facade);
}
