using Storylamp.Backend.Api;
using Storylamp.Backend.Bundles;
using Storylamp.Backend.Configuration;
using Storylamp.Backend.RemoteConfig;

namespace Storylamp.Backend;

/// <summary>Everything that the backend can answer. A new feature is a class of its own and one line here.</summary>
internal static class Features
{
    public static readonly IFeature[] All =
    [
        new ConfigurationFeature(),
        new BundlesFeature(),
        new RemoteConfigFeature(),
    ];
}
