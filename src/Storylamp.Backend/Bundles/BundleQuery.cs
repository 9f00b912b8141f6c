namespace Storylamp.Backend.Bundles;

/// <summary>The bundles that a game asks about.</summary>
internal sealed class BundleQuery
{
    public BundleVersion[] bundles = [];
}
