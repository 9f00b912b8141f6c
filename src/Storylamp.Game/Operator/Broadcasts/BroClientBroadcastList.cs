/*
 * Carries the server's list of broadcasts, empty unless the answer fills it.
 */
namespace Storylamp.Game.Operator;

public sealed class BroClientBroadcastList
{
    public List<BackendDtoClientSideBroadcast> broadcasts = [];
}
