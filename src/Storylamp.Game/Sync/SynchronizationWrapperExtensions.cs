using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

public static class SynchronizationWrapperExtensions
{
    /// <summary>
    /// Sends a request of the player's account. When the server refuses the token, perhaps because it is another server than
    /// before, the request is sent once more with a new one.
    /// </summary>
    public static async Task<T?> SendAndHandleTokenErrorsAsync<T>(this ClientRequestWithToken<T> request, IFacade facade) where T : class
    {
        try
        {
            return await request.SendAsync(facade);
        }
        catch (NetworkException exception) when (exception.code is "OLD_TOKEN" or "WRONG_TOKEN")
        {
            if (!await facade.GetSynchronizationWrapperMediator().RenewToken(request.syncToken))
                throw;
        }
        request.UpdateRequestId();
        request.syncToken = facade.GetGameStateMetadataProxy().GetToken();
        return await request.SendAsync(facade);
    }
}
