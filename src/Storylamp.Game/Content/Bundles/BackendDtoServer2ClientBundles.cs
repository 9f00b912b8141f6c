/*
 * Holds the bundle versions that a lookup yields, which the loader walks in order.
 */
namespace Storylamp.Game.Content;

public sealed class BackendDtoServer2ClientBundles
{
    public List<BackendDtoServer2ClientBundle> bundleList = [];
}
