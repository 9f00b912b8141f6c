/*
 * Describes the call that sends bundle names and the platform to the bundles endpoint;
 * BundleSource sends it and takes a null answer as an empty list.
 */
using Storylamp.Game.Server;

namespace Storylamp.Game.Content;

/// <summary>Asks which versions of some bundles are published.</summary>
public sealed class GetChangedPublishedBundlesRequest(BackendDtoClientBundlesInfo bundles)
    : ClientRequest<BackendDtoServer2ClientBundles>
{
    public BackendDtoClientBundlesInfo clientBundles = bundles;

    public override Endpoint endpoint => Endpoint.Bundles;

    public override string method => "public/getChangedPublishedBundles";
}
