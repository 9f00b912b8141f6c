using System.Text.RegularExpressions;

namespace Storylamp.Game.Ui;

/// <summary>Sets a text as a printer does: a keyboard only has straight quotation marks, and ends lines within "twenty-five".</summary>
public static partial class PrintedMarks
{
    public static string Set(string text)
    {
        if (text.AsSpan().IndexOfAny('"', '\'') >= 0 && !RTLTextExtension.IsRtl(text))
            text = WithQuotationMarks(text);
        return text.Contains('-') ? ShortCompound().Replace(text, "-\u2060") : text;
    }

    private static string WithQuotationMarks(string text) => string.Create(text.Length, text, (marks, typed) =>
    {
        typed.CopyTo(marks);
        var before = ' ';
        for (var i = 0; i < typed.Length; i++)
        {
            // What stands within a tag is no text.
            if (typed[i] == '<' && typed.IndexOf('>', i) is > 0 and var end)
            {
                i = end;
                continue;
            }
            var opens = char.IsWhiteSpace(before) || before is '(' or '“' or '‘'
                || (before is '-' or '–' or '—' && i + 1 < typed.Length && char.IsLetter(typed[i + 1]));
            marks[i] = typed[i] switch
            {
                '"' => opens ? '“' : '”',
                '\'' => opens && ClosingMark().IsMatch(typed, i + 1) ? '‘' : '’',
                var letter => letter,
            };
            before = marks[i];
        }
    });

    /// <summary>Anything but an apostrophe within a word.</summary>
    [GeneratedRegex(@"'(?!\w)")]
    private static partial Regex ClosingMark();

    [GeneratedRegex(@"(?<=\b\p{L}{1,9})-(?=\p{Ll}{1,9}\b)")]
    private static partial Regex ShortCompound();
}
