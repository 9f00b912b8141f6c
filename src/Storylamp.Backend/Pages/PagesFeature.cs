/*
 * Serves a fixed set of HTML pages and their style sheet from the "pages" folder beside the
 * program, with one GET route per name.
 */
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Pages;

/// <summary>The pages that the game opens in the player's browser.</summary>
internal sealed class PagesFeature : IFeature
{
    private static readonly string[] Names = ["terms.html", "privacy.html", "update.html", "rate.html", "support.html", "style.css"];

    public void Map(ApiRoutes api)
    {
        foreach (var name in Names)
        {
            var file = Path.Combine(AppContext.BaseDirectory, "pages", name);
            api.Get("pages/" + name, context =>
            {
                // Any name without the ending ".css" goes out as HTML, so another kind of file
                // needs its own case here.
                context.Response.ContentType = name.EndsWith(".css", StringComparison.Ordinal) ? "text/css" : "text/html";
                return context.Response.SendFileAsync(file);
            });
        }
    }
}
