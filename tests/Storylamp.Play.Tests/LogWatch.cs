/*
 * Looks through the log lines added since the last Check and fails on the first that Expected does
 * not match.
 */
using System.Text.RegularExpressions;

namespace Storylamp.Play.Tests;

/// <summary>Finds what should never be logged while somebody plays.</summary>
internal sealed partial class LogWatch(TestGame game)
{
    private int _read;

    public void Check()
    {
        lock (game.Log)
        {
            var unexpected = game.Log.Skip(_read).FirstOrDefault(line => !Expected().IsMatch(line));
            // Moved on before the assertion, so a line is judged only once.
            _read = game.Log.Count;
            Assert.True(unexpected == null, unexpected);
        }
    }

    /// <summary>
    /// Whitespace in the pattern is ignored, so a space to be matched has to be written as [ ].
    /// </summary>
    [GeneratedRegex("""
        No[ ]window[ ]template
        | Purchase[ ]already[ ]in[ ]progress
        | ad[ ]showing[ ]failed\..*as[ ]it[ ]was[ ]told[ ]to
        | Too[ ]long[ ]analytics[ ]value[ ]was[ ]cropped
        | Loading[ ]lobby_book_lists/\w+[ ]which[ ]wasn't[ ]loaded
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Expected();
}
