/*
 * Checks that Markup.Plain strips known tags and leaves other angle brackets alone, that
 * Markup.Parse cuts text into styled runs, and that RTLTextExtension.IsRtl finds right-to-left
 * letters.
 */
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class MarkupTests
{
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a<br>b", "a\nb")]
    [InlineData("<b>bold</b> <i>it</i>", "bold it")]
    [InlineData("2 < 3 and <3", "2 < 3 and <3")]
    [InlineData("</b>lost</size>", "lost")]
    [InlineData("<name> stays", "<name> stays")]
    public void Tags_are_never_read_aloud(string text, string expected) => Assert.Equal(expected, Markup.Plain(text));

    [Fact]
    public void Manners_add_up_and_end_with_their_own_tag()
    {
        // Tags need not nest: the end of bold leaves the colour on for d, and the unclosed size
        // and italics last to the end. Colour digits run red, green, blue, alpha, so 44 becomes
        // the first argument of FromArgb.
        var runs = Markup.Parse("a<b>b<color=#11223344>c</b>d</color><size=60><i>e");
        Assert.Equal(
            [
                new MarkupRun("a"),
                new MarkupRun("b", IsBold: true),
                new MarkupRun("c", IsBold: true, Color: Color.FromArgb(0x44, 0x11, 0x22, 0x33)),
                new MarkupRun("d", Color: Color.FromArgb(0x44, 0x11, 0x22, 0x33)),
                new MarkupRun("e", IsItalic: true, Size: 60),
            ],
            runs);
    }

    /// <summary>
    /// One such letter is enough. U+FEFF counts as one, while U+05EB, just past the last Hebrew
    /// letter U+05EA, does not.
    /// </summary>
    [Theory]
    [InlineData("Latin, 123", false)]
    [InlineData("a \u05D0", true)]
    [InlineData("\uFEFF", true)]
    [InlineData("\u05EB", false)]
    public void A_text_is_read_from_the_right_when_it_has_such_letters(string text, bool expected) =>
        Assert.Equal(expected, RTLTextExtension.IsRtl(text));
}
