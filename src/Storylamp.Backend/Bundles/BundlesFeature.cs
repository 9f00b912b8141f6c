/*
 * Tells games the current hash of each bundle they ask about, and serves the file that belongs to
 * a hash. Both routes share one PublishedBundles, made when the routes are mapped. The urlSuffix
 * of an answer, put after a content root and a platform, forms the path that Deliver reads.
 */
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Bundles;

/// <summary>Says which versions of bundles are published, and delivers them.</summary>
internal sealed class BundlesFeature : IFeature
{
    public void Map(ApiRoutes api)
    {
        var published = new PublishedBundles(api.Services.Options);
        api.Post("bundles/public/getChangedPublishedBundles", call => Answer(call.Json("clientBundles", ApiJson.Wire.BundleQuery), published));
        // Both roots lead to the same files. The name takes the rest of the path, slashes
        // included, and the platform has no say in which file is found.
        foreach (var root in (string[])["content", "content-alt"])
            api.Get(root + "/{platform}/{hash}/{**name}", context => Deliver(context, published));
    }

    private static JsonObject Answer(BundleQuery query, PublishedBundles published) => new()
    {
        ["bundleList"] = ApiJson.List(query.bundles.Select(asked =>
        {
            // A null name would make the dictionary lookup throw.
            var hash = published.HashOf(asked.bundleId ?? "");
            return new JsonObject
            {
                ["bundle"] = new JsonObject { ["platform"] = asked.platform, ["bundleId"] = asked.bundleId, ["hash"] = hash },
                // The version's path below the content's root and the platform; null when the bundle is not published.
                ["urlSuffix"] = hash == null ? null : $"{hash}/{asked.bundleId}",
            };
        })),
    };

    private static Task Deliver(HttpContext context, PublishedBundles published)
    {
        var name = context.GetRouteValue("name") as string ?? "";
        var hash = (string)context.GetRouteValue("hash")!;
        // Null for an outdated hash too: once new content is published, a game that still asks by
        // the old hash gets 404.
        if (published.FileOf(name, hash) is { } file)
            return context.Response.SendFileAsync(file);
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }
}
