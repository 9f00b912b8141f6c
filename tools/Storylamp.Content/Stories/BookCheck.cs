/*
 * Takes the chapters of a book that have a story in the given language, in order, and plays each
 * one many times with StoryWalk. StoryRules judges a walk as it goes, and StoryReport files what
 * it finds under the written story. Two things pass from chapter to chapter: what each walk
 * remembers, and what has been seen so far. What the walks of one chapter gather together, in met
 * and paid, is judged only after the last of them.
 */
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
        // Repeat puts the same empty dictionary in each place. Walk 3 then replaces its own entry
        // with what Play returns, and starts the next chapter from that.
        var remembered = Enumerable.Repeat(new Dictionary<string, InkValue>(), walks).ToArray();
        var seen = new HashSet<string>();
        var told = new HashSet<string>();
        foreach (var chapter in book.Chapters.Where(chapter => chapter.StoryLanguages.Contains(language)))
        {
            TranslationCheck.Run(chapter, language, problems);
            var isOriginal = language == chapter.OriginalLanguage;
            // The set told outlives the chapter, so a warning of WarnOnce comes once for the book;
            // null silences it for translations.
            var report = new StoryReport(new WrittenStory(chapter.WrittenStory(language)), problems, isOriginal ? told : null);
            var views = new Dictionary<string, (string Set, string Picture)>();
            foreach (var (set, file, view) in chapter.ReadViews(art))
            {
                // The first view keeps the name, so the message can say which set it came from.
                if (!views.TryAdd(view.name, (set, $"{set}/{view.picture}")))
                    problems.AddAt(file, $"\"{view.name}\"", $"this chapter has a view {view.name} already, from {views[view.name].Set}");
            }
            // One object serves all walks of the chapter, since only a comparison of players shows
            // what can be seen without paying.
            var paid = new PaidChoices(seen);
            try
            {
                var story = Story.Load(File.ReadAllText(chapter.CompiledStory(language)));
                var met = new HashSet<string>();
                for (var walk = 0; walk < walks; walk++)
                {
                    // The story is loaded once and played again and again, so its state must be
                    // reset before each walk.
                    story.ResetState();
                    remembered[walk] = StoryWalk.Play(
                        dice => new StoryRules(chapter, art, views, met, paid, story, dice, report), story, remembered[walk], walk, report);
                }
                // This stands within the try: after a walk that broke off, much would seem unused
                // only because nobody got there.
                ReportUnused(chapter, art, met, problems);
            }
            catch (Exception exception) when (exception is not ContentException)
            {
                report.Error("", exception.Message);
            }
            // This waits for the end of the walks, because paid reads the same set: added earlier,
            // this chapter's own things would count as seen before.
            seen.UnionWith(paid.Seen);
            if (isOriginal)
                ReportWithoutPicture(paid, report);
        }
    }

    /// <summary>What no story uses would be downloaded for nothing.</summary>
    private static void ReportUnused(Chapter chapter, Drawings art, HashSet<string> met, Problems problems)
    {
        var source = chapter.Source;
        string[] listed = [.. source.characterStoryIdNames, .. source.backgrounds, .. source.musicTracks, .. source.showItems];
        // For backgrounds, met holds the names of sets, not of views, as NeedsView enters them.
        foreach (var id in listed.Where(id => id != "Narrator" && !met.Contains(id)))
        {
            var isMissing = source.backgrounds.Contains(id) && !File.Exists(art.PathOf("backgrounds", id, "set.json"));
            problems.AddAt(chapter.Path, $"\"{id}\"", isMissing ? $"there is no place {id}: art/backgrounds/{id}/set.json is missing" : $"the story has no use for {id}");
        }
    }

    private static void ReportWithoutPicture(PaidChoices paid, StoryReport report)
    {
        foreach (var choice in paid.WithoutPicture)
            report.Warning(choice, "whoever pays for this sees nothing that others don't: no picture, person, thing or look of its own");
    }
}
