namespace Storylamp.Backend.Bundles;

internal sealed class PublishedBundle
{
    public BundleVersion bundle = new();

    /// <summary>The version's path below the content's root and the platform; null when the bundle is not published.</summary>
    public string? urlSuffix;
}
