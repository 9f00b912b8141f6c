/*
 * Checks the content that the repository ships: its interface texts must be complete in English,
 * and its stories must play to their end in each of their languages.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Content.Stories;

namespace Storylamp.Content.Tests.Build;

public sealed class CatalogueTests
{
    private static readonly string Shipped = Path.Combine(SourceFiles.Repository, "content");

    /// <summary>Players of the other languages read it there until it is translated; what is published needs all of them.</summary>
    [Fact]
    public void Each_text_of_the_interface_is_there_in_English()
    {
        var problems = new Problems(isRelease: true);
        TextRules.Check(Catalogue.Read(Shipped), problems);
        Assert.DoesNotContain(problems.Errors, problem => Path.GetFileName(problem.File) == "en.json");
    }

    [Fact]
    public void Every_story_plays_to_its_end_two_hundred_times_in_each_of_its_languages()
    {
        var catalogue = Catalogue.Read(Shipped);
        var problems = new Problems();
        var stories = catalogue.Books.SelectMany(book => book.StoryLanguages.Select(language => (book, language))).ToList();
        // Stories run in parallel and report into one Problems, so that must take errors from
        // several threads; Drawings is made anew for each story.
        Parallel.ForEach(stories, story => BookCheck.Run(story.book, story.language, new Drawings(Shipped), 200, problems));

        Assert.Empty(problems.Errors);
        // With no stories found the loop would report no error, so one known pair must be among
        // them.
        Assert.Contains(stories, story => story is { book.FullId: "ml1", language: "ar" });
    }
}
