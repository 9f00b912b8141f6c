using System.Collections.Concurrent;
using Storylamp.Content.Bundles;
using Storylamp.Content.Covers;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Content.Stories;
using Storylamp.Engine.Bundles;

namespace Storylamp.Content.Build;

/// <summary>
/// Makes all bundles of a content folder, in parallel, and only what has changed. What one program has is not made again for
/// the next one.
/// </summary>
public static class ContentBuild
{
    private const int Walks = 200;

    /// <returns>What is wrong with the content; without errors the output is complete.</returns>
    public static Problems Run(BuildOptions options)
    {
        var problems = new Problems(options.IsRelease);
        var stamp = new InputStamp(options);
        if (stamp.IsCurrent)
            return problems;
        Directory.CreateDirectory(options.Output);
        stamp.Remove();
        var cache = new WorkCache(options.Cache);
        var folder = new BundleFolder(options.Output);
        if (stamp.FindSame() is { } same)
        {
            folder.Share(same);
            stamp.Write();
            return problems;
        }
        problems.Guard(options.Content, () =>
        {
            var catalogue = Catalogue.Read(options.Content);
            CheckBooks(catalogue, options, problems);
            if (problems.Errors.Count > 0)
                return;
            // Each core takes one job after the other: some take as long as hundreds of others.
            Parallel.ForEach(Partitioner.Create(Plan(catalogue, new ArtFolder(options, cache, problems), cache), EnumerablePartitionerOptions.NoBuffering),
                new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
                job => problems.Guard(job.File, () => folder.Write(job.Name, BundleFile.Pack(job.MakeAssets()))));
        });
        if (problems.Errors.Count > 0)
            return problems;
        folder.Finish();
        cache.Prune();
        stamp.Write();
        return problems;
    }

    private static void CheckBooks(Catalogue catalogue, BuildOptions options, Problems problems)
    {
        TextRules.Check(catalogue, problems);
        var rules = new BookRules(catalogue, problems);
        var art = new Drawings(options.Content);
        foreach (var book in catalogue.Books)
        {
            problems.Guard(book.Path, () => rules.Check(book));
            problems.Guard(book.CoverPath, () => new BookCover(book, art).Check(problems));
        }
        var current = catalogue.Books.Where(book => CompiledStories.AreCurrent(book, problems)).ToList();
        foreach (var book in current)
        {
            problems.Guard(book.Path, () => StoryMemory.Check(book, problems));
            problems.Guard(book.Path, () => PaidAnswers.Check(book, problems));
        }
        Parallel.ForEach(
            current.SelectMany(book => book.StoryLanguages.Select(language => (book, language))),
            story => problems.Guard(story.book.Path, () => BookCheck.Run(story.book, story.language, art, Walks, problems)));
    }

    /// <summary>The longest jobs first, so that all cores have done about the same in the end.</summary>
    private static IEnumerable<BundleJob> Plan(Catalogue catalogue, ArtFolder art, WorkCache cache)
    {
        BundleJob[] jobs =
        [
            .. SoundBundles.Plan(catalogue, cache).DistinctBy(job => job.Name),
            .. BookBundles.Plan(catalogue, art),
            .. TextBundles.Plan(catalogue),
            .. CatalogueBundles.Plan(catalogue, art),
            .. catalogue.Books.SelectMany(book => CoverBundles.Plan(catalogue, book, art, cache)),
        ];
        return jobs.OrderByDescending(job => job.Places);
    }
}
