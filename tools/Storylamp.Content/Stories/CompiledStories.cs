using System.Security.Cryptography;
using System.Text;
using Storylamp.Content.Build;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Stories;

/// <summary>Sees to it that players get the stories as they are written now.</summary>
public static class CompiledStories
{
    private const string HowTo = "run content/books/compile.mjs, and mend what it reports";

    /// <summary>Whether each story of the book was compiled since it was last changed; reports those that were not.</summary>
    public static bool AreCurrent(Book book, Problems problems)
    {
        var areCurrent = true;
        foreach (var chapter in book.Chapters)
        {
            foreach (var language in chapter.StoryLanguages)
            {
                if (!File.Exists(chapter.CompiledStory(language)))
                    Report(chapter.WrittenStory(language), $"this story is not compiled yet: {HowTo}");
                else if (!IsCompiledFrom(chapter.WrittenStory(language), chapter.CompiledStory(language)))
                    Report(chapter.WrittenStory(language), $"this story has changed since it was compiled: {HowTo}");
            }
            foreach (var compiled in chapter.CompiledStoriesAlone)
                Report(compiled, "the story that this was compiled from is gone; remove this file too");
        }
        return areCurrent;

        void Report(string file, string message)
        {
            areCurrent = false;
            problems.Add(file, 0, message);
        }
    }

    /// <summary>What the compiled form of a text begins with. The ends of lines don't count; they change with the system.</summary>
    internal static string StampOf(string text)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(text.Replace("\r\n", "\n")));
        return $$"""{"compiledFrom":"{{Convert.ToHexStringLower(hash.AsSpan(0, 8))}}",""";
    }

    private static bool IsCompiledFrom(string written, string compiled) =>
        File.ReadAllText(compiled).StartsWith(StampOf(File.ReadAllText(written)), StringComparison.Ordinal);
}
