/*
 * Fails a test once the game logs a line that no pattern allows. Each Check looks only at what was
 * logged since the one before, so it has to be called again and again while a game is played. The
 * second list of patterns counts only when a connection was given and has been bad.
 */
using System.Text.RegularExpressions;

namespace Storylamp.Play.Tests;

/// <summary>Finds what should never be logged while somebody plays.</summary>
internal sealed partial class LogWatch(TestGame game, Connection? connection = null)
{
    private int _read;

    public void Check()
    {
        lock (game.Log)
        {
            var unexpected = game.Log.Skip(_read).FirstOrDefault(line => !IsExpected(line));
            // Moved on before the assertion, so a line that failed once is not reported again.
            _read = game.Log.Count;
            Assert.True(unexpected == null, unexpected);
        }
    }

    private bool IsExpected(string line) =>
        Expected().IsMatch(line) || (connection?.HasBeenBad == true && OfBadConnection().IsMatch(line));

    /// <summary>
    /// White space in the pattern is ignored, so a blank that must match is written [ ]. Nothing is
    /// anchored: a line passes if it contains one of these.
    /// </summary>
    [GeneratedRegex("""
        No[ ]window[ ]template
        | Purchase[ ]already[ ]in[ ]progress
        | ad[ ]showing[ ]failed\..*as[ ]it[ ]was[ ]told[ ]to
        | Too[ ]long[ ]analytics[ ]value[ ]was[ ]cropped
        | Duplicated[ ]button[ ]id[ ].*_\d
        | Loaded[ ]already[ ]consumed[ ]messages
        | Cannot[ ]start[ ]offer[ ][1-9]
        | Loading[ ]lobby_book_lists/\w+[ ]which[ ]wasn't[ ]loaded
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Expected();

    [GeneratedRegex("""
        WebRequestException | NetworkException | sending[ ]a[ ]web[ ]request | No[ ]internet | Progress[ ]is[ ]not[ ]synchronized | does[ ]not[ ]take[ ]part | needs[ ]the[ ]server | No[ ]server[ ](answers|config) | Failed[ ]request[ ]url | last[ ]known[ ]content
        | appears[ ]to[ ]be[ ]hanging | server[ ]keeps[ ]silent | from[ ]all[ ]available[ ]uris | alternative[ ]cdn | roadcasts.*before[ ](they[ ]were[ ]initialized|initialization[ ]was[ ]completed)
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex OfBadConnection();
}
