using Storylamp.Game.Server;

namespace Storylamp.Game.Content;

/// <summary>The bundles that the game asks about.</summary>
public sealed class BackendDtoClientBundlesInfo(IEnumerable<string> names)
{
    public List<BackendDtoClientBundleInfo> bundles =
        [.. names.Select(name => new BackendDtoClientBundleInfo { platform = ProtocolUtils.Platform, bundleId = name })];
}
