/*
 * Reads the compiled lines of a translation and of its original side by side. Where their shapes
 * first part, one problem is added and the check stops, since later pairs would no longer belong
 * together. Only when all shapes agree are the words compared, to find lines left untranslated.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Stories;

/// <summary>Compares a story with the one that it was translated from.</summary>
public static class TranslationCheck
{
    public static void Run(Chapter chapter, string language, Problems problems)
    {
        var originalLanguage = chapter.OriginalLanguage;
        if (language == originalLanguage)
            return;
        var translated = StoryLine.ReadAll(chapter.CompiledStory(language));
        var original = StoryLine.ReadAll(chapter.CompiledStory(originalLanguage));
        var written = new WrittenStory(chapter.WrittenStory(language));
        // Zip ends with the shorter story, so the longer count is the measure below: 10 lines
        // against 12 that begin alike give 10, which is less than 12 and so a difference.
        var common = translated.Zip(original).TakeWhile(pair => pair.First.Shape == pair.Second.Shape).Count();
        if (common < Math.Max(translated.Count, original.Count))
        {
            var there = LineAt(original, common, new WrittenStory(chapter.WrittenStory(originalLanguage)));
            problems.Add(written.Path, LineAt(translated, common, written),
                $"from here the story differs from {originalLanguage}.ink, line {there}, in more than its words; a saved game would not fit both");
            return;
        }
        foreach (var ((_, words, text), _) in translated.Zip(original).Where(pair => pair.First.Words == pair.Second.Words))
        {
            if (words.Contains(' ') && !HoldsOnlyNames(words))
                problems.MissForRelease(written.Path, written.LineOf(text), $"this is not translated from {originalLanguage}.ink");
        }
    }

    /// <summary>
    /// Words without letters pass too: "Room 12" counts as names, "Anna sleeps" does not.
    /// </summary>
    private static bool HoldsOnlyNames(string words) =>
        words.Split(' ').All(word => !word.Any(char.IsLetter) || char.IsUpper(word.First(char.IsLetter)));

    /// <summary>The place of a line, or of the last one before it that has a text.</summary>
    private static int LineAt(IReadOnlyList<StoryLine> lines, int index, WrittenStory written) =>
        written.LineOf(lines.Take(index + 1).LastOrDefault(line => line.Text.Length > 0).Text ?? "");
}
