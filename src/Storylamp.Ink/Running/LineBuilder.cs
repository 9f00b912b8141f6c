/*
 * Joins text from several pieces while tidying its blanks. A blank isn't written when it is met
 * but only remembered, and AppendSolid writes one before the next solid text, so the state carries
 * over from one Append to the next.
 */
using System.Text;

namespace Storylamp.Ink.Running;

/// <summary>Puts pieces of output together to a line, with single blanks and none at its ends.</summary>
internal sealed class LineBuilder
{
    private readonly StringBuilder _text = new();
    private bool _isAfterBlank;
    private bool _isAtStart = true;

    public static string Clean(string text)
    {
        var line = new LineBuilder();
        line.Append(text);
        return line.Take();
    }

    public void Append(ReadOnlySpan<char> text)
    {
        while (text.Length > 0)
        {
            var run = text.IndexOfAny(' ', '\t', '\n');
            AppendSolid(run < 0 ? text : text[..run]);
            if (run < 0)
                return;
            if (text[run] == '\n')
            {
                // A line break discards a remembered blank and starts afresh: "  a  b \n c "
                // becomes "a b", a break and "c".
                _text.Append('\n');
                _isAfterBlank = false;
                _isAtStart = true;
            }
            else
                _isAfterBlank = true;
            text = text[(run + 1)..];
        }
    }

    /// <summary>The text so far; the builder is empty again.</summary>
    public string Take()
    {
        var text = _text.ToString();
        _text.Clear();
        _isAfterBlank = false;
        _isAtStart = true;
        return text;
    }

    private void AppendSolid(ReadOnlySpan<char> text)
    {
        if (text.Length == 0)
            return;
        // Checked before appending, so the builder never takes in a piece that would exceed the
        // limit.
        if (_text.Length + text.Length > Output.MaxLength)
            throw new StoryException("A line grows without end");
        if (_isAfterBlank && !_isAtStart)
            _text.Append(' ');
        _isAfterBlank = _isAtStart = false;
        _text.Append(text);
    }
}
