using System.Text.RegularExpressions;
using Storylamp.Content.Build;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Stories;

/// <summary>Finds what a chapter wants to know of those before it, and none of them has noted.</summary>
public static partial class StoryMemory
{
    public static void Check(Book book, Problems problems)
    {
        var known = new HashSet<string>();
        foreach (var chapter in book.Chapters.Where(chapter => chapter.HasStory))
        {
            var compiled = File.ReadAllText(chapter.CompiledStory(chapter.OriginalLanguage));
            known.UnionWith(Set().Matches(compiled).Select(match => match.Groups[1].Value));
            known.UnionWith(Command().Matches(compiled).SelectMany(match => match.Value.Split(' ', '"')));
            if (chapter.Number == 1)
                continue;
            var declared = Declared().Matches(compiled).Select(match => match.Groups[1].Value).ToHashSet();
            var written = new WrittenStory(chapter.WrittenStory(chapter.OriginalLanguage));
            foreach (var name in Read().Matches(compiled).Select(match => match.Groups[1].Value).Distinct())
            {
                if (declared.Contains(name) && !known.Contains(name) && !StoryRules.NeededVariables.Contains(name))
                    problems.Warn(written.Path, written.FirstUseOf(name), $"{name} is read here, and neither this chapter nor one before it sets it");
            }
        }
    }

    [GeneratedRegex("""{"VAR=":"(\w+)"}""")]
    private static partial Regex Declared();

    [GeneratedRegex("""{"VAR\?":"(\w+)"}""")]
    private static partial Regex Read();

    /// <summary>An assignment, or a function that is given the variable to change.</summary>
    [GeneratedRegex("""{"(?:VAR=|\^var)":"(\w+)",""")]
    private static partial Regex Set();

    /// <summary>The stage sets the variables that a command names.</summary>
    [GeneratedRegex("""\^CMD [^"]*""")]
    private static partial Regex Command();
}
