/*
 * Holds the answer to GetBroadcastsRequest; the list starts empty, not null.
 */
namespace Storylamp.Game.Server;

public sealed class BroClientBroadcastList
{
    public List<BackendDtoClientSideBroadcast> broadcasts = [];
}
