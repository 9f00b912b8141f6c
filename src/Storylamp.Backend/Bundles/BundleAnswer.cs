/*
 * Shapes an answer as one list, empty until bundles are added.
 */
namespace Storylamp.Backend.Bundles;

internal sealed class BundleAnswer
{
    public List<PublishedBundle> bundleList = [];
}
