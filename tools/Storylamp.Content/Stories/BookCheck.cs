using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Ink;

namespace Storylamp.Content.Stories;

/// <summary>Plays a book from its first chapter to its last, many times, and reports what a player would trip over.</summary>
public static class BookCheck
{
    /// <summary>Every walk goes through all chapters and remembers, as the game does.</summary>
    public static void Run(Book book, string language, Drawings art, int walks, Problems problems)
    {
        var remembered = Enumerable.Repeat(new Dictionary<string, InkValue>(), walks).ToArray();
        foreach (var chapter in book.Chapters.Where(chapter => chapter.StoryLanguages.Contains(language)))
        {
            var written = new WrittenStory(chapter.WrittenStory(language));
            var views = ViewsOf(chapter, art);
            try
            {
                var story = Story.Load(File.ReadAllText(chapter.CompiledStory(language)));
                for (var walk = 0; walk < walks; walk++)
                {
                    story.ResetState();
                    remembered[walk] = StoryWalk.Play(chapter, views, story, remembered[walk], walk,
                        (text, message) => problems.Add(written.Path, written.LineOf(text), message));
                }
            }
            catch (StoryException exception)
            {
                problems.Add(written.Path, 0, exception.Message);
            }
        }
    }

    private static HashSet<string> ViewsOf(Chapter chapter, Drawings art) => chapter.Source.backgrounds
        .Select(set => art.PathOf("backgrounds", set, "set.json"))
        .Where(File.Exists)
        .SelectMany(path => SourceReader.Read<BackgroundSource>(path).views.Select(view => view.name))
        .ToHashSet();
}
