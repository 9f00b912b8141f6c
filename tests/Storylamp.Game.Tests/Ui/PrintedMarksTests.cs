/*
 * Checks that PrintedMarks.Set turns typed quotes and apostrophes into curly ones, but leaves them
 * straight inside a tag's attributes and around Arabic text.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class PrintedMarksTests
{
    /// <summary>
    /// A hyphen inside a word gets a word joiner (U+2060) after it; the one in S-1234 stays as
    /// typed.
    /// </summary>
    [Theory]
    [InlineData("\"It's late,\" he said. \"I was—\"", "“It’s late,” he said. “I was—”")]
    [InlineData("\"He said, 'Mind the dogs' bowl.'\"", "“He said, ‘Mind the dogs’ bowl.’”")]
    [InlineData("<i>\"Now?\"</i> (\"Now.\")", "<i>“Now?”</i> (“Now.”)")]
    [InlineData("<color=\"red\">Get 'em</color>", "<color=\"red\">Get ’em</color>")]
    [InlineData("Fifty-nine, S-1234", "Fifty-\u2060nine, S-1234")]
    [InlineData("\"مرحبا\"", "\"مرحبا\"")]
    public void Straight_marks_are_set_as_in_a_book(string typed, string set) => Assert.Equal(set, PrintedMarks.Set(typed));
}
