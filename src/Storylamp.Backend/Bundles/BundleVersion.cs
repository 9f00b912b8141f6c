/*
 * Names a bundle and its platform; either may be null.
 */
namespace Storylamp.Backend.Bundles;

internal sealed class BundleVersion
{
    public string? platform;
    public string? bundleId;
}
