/*
 * Asks the font manager for the title font's match for a letter in a given weight and style, then
 * inspects the glyph typeface it found. The match may come from a fallback font, which is why the
 * letters span several scripts.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;

namespace Storylamp.Game.Tests.Ui;

public class BookFontTests
{
    /// <summary>A letter that is only slanted or smeared looks like a mistake.</summary>
    [AvaloniaTheory]
    [InlineData('g', FontWeight.Normal, FontStyle.Italic)]
    [InlineData('g', FontWeight.Bold, FontStyle.Normal)]
    [InlineData('ж', FontWeight.Normal, FontStyle.Italic)]
    [InlineData('ก', FontWeight.Normal, FontStyle.Italic)]
    [InlineData('ก', FontWeight.Bold, FontStyle.Normal)]
    [InlineData('ب', FontWeight.Bold, FontStyle.Normal)]
    public void What_stands_out_in_a_story_is_written_in_letters_made_for_it(char letter, FontWeight weight, FontStyle style)
    {
        var book = (FontFamily)Application.Current!.FindResource("TitleFont")!;
        Assert.True(FontManager.Current.TryMatchCharacter(letter, style, weight, FontStretch.Normal, book, null, out var found));
        Assert.True(FontManager.Current.TryGetGlyphTypeface(found, out var cut));
        // Weight is compared only as bold or not bold, while the style must match exactly and no
        // simulation may be used.
        Assert.Equal((FontSimulations.None, weight == FontWeight.Bold, style), (cut.FontSimulations, cut.Weight == FontWeight.Bold, cut.Style));
    }
}
