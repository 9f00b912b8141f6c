using Storylamp.Backend.Api;

namespace Storylamp.Backend.Synchronization;

/// <summary>Gives a game its player's account, and takes it back. It keeps no progress yet, so every state is number 0: none.</summary>
internal sealed class SynchronizationFeature : IFeature
{
    public void Map(ApiRoutes api)
    {
        api.Post("synchronization/sync/install", call =>
        {
            var (userId, token) = api.Services.Accounts.Install(call.Text("deviceId"));
            return new { token, playerState = new { userId, stateId = 0, playerState = new Dictionary<string, string>() } };
        });
        api.Post("synchronization/sync/archiveMe", call =>
        {
            var userId = call.UserId;
            api.Services.Messages.Delete(userId);
            api.Services.Accounts.Delete(userId);
            return new { };
        });
    }
}
