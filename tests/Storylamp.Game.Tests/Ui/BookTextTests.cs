/*
 * Lays out a text at a fixed width and compares where its lines begin with a copy of the text that
 * has a bar at each break. In the first row a break after the short first sentence would leave
 * very uneven lines, so the even split wins.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public class BookTextTests
{
    [AvaloniaTheory]
    [InlineData("Hello, you. One of us has been up since five.", "Hello, you. One of us has |been up since five.")]
    [InlineData("You need 130 diamonds more. Here is a quick way.", "You need 130 diamonds more. |Here is a quick way.")]
    [InlineData("„Du brauchst 130 Diamanten mehr.“ So geht es schnell.", "„Du brauchst 130 Diamanten mehr.“ |So geht es schnell.")]
    [InlineData("«Necesitas 130 diamantes más.» Así lo haces rápido.", "«Necesitas 130 diamantes más.» |Así lo haces rápido.")]
    [InlineData("هل تحتاجين إلى مئة وثلاثين ماسة أخرى الآن؟ هذه طريقة سريعة لذلك.", "هل تحتاجين إلى مئة وثلاثين ماسة أخرى الآن؟ |هذه طريقة سريعة لذلك.")]
    [InlineData("One line.", "One line.")]
    public void Lines_are_of_one_length_and_end_with_a_sentence_where_they_can(string text, string lines)
    {
        var book = (FontFamily)Application.Current!.FindResource("TitleFont")!;
        var label = new BookText { Text = text, FontFamily = book, FontSize = 20, TextWrapping = TextWrapping.Wrap };
        label.Measure(new Size(380, double.PositiveInfinity));
        var starts = label.TextLayout.TextLines.Select(line => line.FirstTextSourceIndex).Skip(1);
        // Bars go in from the last break to the first, since each insertion shifts all later
        // positions. The first line's start is skipped, so a single line gets no bar.
        Assert.Equal(lines, starts.Reverse().Aggregate(text, (set, start) => set.Insert(start, "|")));
    }
}
