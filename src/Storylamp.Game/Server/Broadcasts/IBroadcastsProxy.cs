/*
 * Separates asynchronous initialisation from GetBroadcasts, which answers synchronously for one
 * type.
 */
namespace Storylamp.Game.Server;

public interface IBroadcastsProxy
{
    Task Initialize();

    IEnumerable<BackendDtoClientSideBroadcast> GetBroadcasts(string type);
}
