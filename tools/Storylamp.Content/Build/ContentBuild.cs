using Storylamp.Content.Bundles;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Engine.Bundles;

namespace Storylamp.Content.Build;

/// <summary>Makes all bundles of a content folder, in parallel, and only what has changed.</summary>
public static class ContentBuild
{
    /// <returns>What is wrong with the content; without errors the output is complete.</returns>
    public static Problems Run(BuildOptions options)
    {
        var problems = new Problems();
        var stamp = new InputStamp(options);
        if (stamp.IsCurrent)
            return problems;
        Directory.CreateDirectory(options.Output);
        stamp.Remove();

        var cache = new WorkCache(options.Cache);
        var folder = new BundleFolder(options.Output);
        Parallel.ForEach(Plan(options, cache, problems), job =>
        {
            try
            {
                folder.Write(job.Name, BundleFile.Pack(job.MakeAssets()));
            }
            catch (ContentException exception)
            {
                problems.Add(exception.File, exception.Line, exception.Message);
            }
        });
        if (problems.Errors.Count > 0)
            return problems;
        folder.Finish();
        cache.Prune();
        stamp.Write();
        return problems;
    }

    private static IReadOnlyList<BundleJob> Plan(BuildOptions options, WorkCache cache, Problems problems)
    {
        try
        {
            var catalogue = Catalogue.Read(options.Content);
            var art = new ArtFolder(options, cache, problems);
            return
            [
                .. TextBundles.Plan(catalogue),
                .. CatalogueBundles.Plan(catalogue, art),
                .. BookBundles.Plan(catalogue, art),
                .. catalogue.Books.SelectMany(book => CoverBundles.Plan(catalogue, book, art, cache)),
            ];
        }
        catch (ContentException exception)
        {
            problems.Add(exception.File, exception.Line, exception.Message);
            return [];
        }
    }
}
