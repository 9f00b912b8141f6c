using System.Text.RegularExpressions;
using ICU4N.Globalization;
using ICU4N.Text;

namespace Storylamp.Content.Stories;

/// <summary>Thai is written without spaces between words, so the game could not tell where a line may end.</summary>
public static partial class ThaiWords
{
    /// <summary>A space without width, which the text engine heeds only when a joiner follows it.</summary>
    private const string Boundary = "\u200B\u2060";

    /// <summary>Puts an invisible mark between the words of all Thai in a text; the rest stays as it is.</summary>
    public static string Mark(string text) => ThaiRun().Replace(text, run => MarkRun(run.Value));

    private static string MarkRun(string run)
    {
        var words = BreakIterator.GetWordInstance(new UCultureInfo("th"));
        words.SetText(run);
        var marked = "";
        for (int start = words.First(), end = words.Next(); end != BreakIterator.Done; start = end, end = words.Next())
            marked += (start == 0 || IsEndOfWord(run[start..end]) ? "" : Boundary) + run[start..end];
        return marked;
    }

    /// <summary>Signs of repetition and abbreviation never begin a line. A consonant alone is the end of a foreign word that the dictionary lacks.</summary>
    private static bool IsEndOfWord(string word) => word[0] is 'ๆ' or 'ฯ' || (word.Length == 1 && word[0] is >= 'ก' and <= 'ฮ' and not ('ณ' or 'ธ'));

    [GeneratedRegex(@"[\u0E01-\u0E5B]{2,}")]
    private static partial Regex ThaiRun();
}
