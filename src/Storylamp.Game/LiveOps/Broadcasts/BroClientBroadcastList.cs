/*
 * Holds a list of broadcasts, which starts empty rather than null.
 */
namespace Storylamp.Game.LiveOps.Broadcasts;

public sealed class BroClientBroadcastList
{
    public List<BackendDtoClientSideBroadcast> broadcasts = [];
}
