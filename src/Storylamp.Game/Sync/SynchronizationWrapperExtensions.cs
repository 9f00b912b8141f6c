using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

public static class SynchronizationWrapperExtensions
{
    /// <summary>Sends a request of the player's account. A token that the server refuses is renewed.</summary>
    public static async Task<T?> SendAndHandleTokenErrorsAsync<T>(this ClientRequestWithToken<T> request, IFacade facade) where T : class =>
        await facade.GetSynchronizationWrapperMediator().SendAndHandleTokenErrorsAsync(request);
}
