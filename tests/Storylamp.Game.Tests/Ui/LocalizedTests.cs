/*
 * Checks how Localized and SetText fill a text block: text by key, letter case, values, reading
 * direction and letter spacing, and how LastLine ties the end of a wrapped text. The constructor
 * sets English with two texts. Speak replaces the language data in the facade's proxy, and Show
 * gives a label its key and puts it on the canvas. Transforms and values are set before Show, so
 * they are in place when the text is looked up.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class LocalizedTests : IDisposable
{
    private readonly TestGame _game = new();

    public LocalizedTests()
    {
        _game.Screen.Update();
        Speak("en", ("#greeting", "hello WORLD"), ("#count", " ${n} of ${all} "));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// FirstCapital also lowers the rest: hello WORLD becomes Hello world.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(TextTransform.None, "hello WORLD")]
    [InlineData(TextTransform.ToUpper, "HELLO WORLD")]
    [InlineData(TextTransform.ToLower, "hello world")]
    [InlineData(TextTransform.FirstCapital, "Hello world")]
    public void A_label_shows_the_text_of_its_key(TextTransform transform, string expected)
    {
        var label = new TextBlock();
        Localized.SetTransform(label, transform);
        Assert.Equal(expected, Show(label, "#greeting").Text);
    }

    [AvaloniaFact]
    public void Values_are_filled_in()
    {
        var label = new TextBlock();
        Localized.SetValues(label, [new("${n}", "3"), new("${all}", "7")]);
        // The stored text begins and ends with a blank, so this also shows that outer blanks are
        // cut off.
        Assert.Equal("3 of 7", Show(label, "#count").Text);
    }

    [AvaloniaFact]
    public void A_missing_text_leaves_a_plain_label_and_empties_one_with_values()
    {
        var withValues = new TextBlock { Text = "old" };
        Localized.SetValues(withValues, [new("a", "b")]);
        Assert.Equal("old", Show(new TextBlock { Text = "old" }, "#missing").Text);
        Assert.Equal("", Show(withValues, "#missing").Text);
    }

    [AvaloniaFact]
    public void A_view_speaks_the_new_language_when_it_is_shown_again()
    {
        var label = Show(new TextBlock(), "#greeting");
        label.IsVisible = false;
        Speak("ar", ("#greeting", "مرحبا"));
        label.IsVisible = true;
        Assert.Equal(("مرحبا", FlowDirection.RightToLeft), (label.Text, label.FlowDirection));
    }

    /// <summary>
    /// The first letter does not decide: the first row begins with Arabic letters yet runs left to
    /// right in German, and the third begins with Latin ones yet runs right to left in Arabic. A
    /// text of Arabic letters alone turns the line even in German.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("de", "سلمى geht nach Hause.", FlowDirection.LeftToRight)]
    [InlineData("de", "العربية", FlowDirection.RightToLeft)]
    [InlineData("ar", "Storylamp مفتوح", FlowDirection.RightToLeft)]
    public void A_name_in_other_letters_does_not_turn_the_line(string language, string text, FlowDirection expected)
    {
        Speak(language);
        var label = Show(new TextBlock(), "");
        label.SetText(text);
        Assert.Equal(expected, label.FlowDirection);
    }

    [AvaloniaFact]
    public void What_stays_in_sight_speaks_the_new_language_and_changes_sides_at_once()
    {
        _game.Facade.RegisterMediator(new CommonCanvasMediator(_game.Host.Canvas, _game.Facade));
        var icons = new Panel();
        Localized.SetMirrors(icons, true);
        _game.Host.Canvas.uiRoot.Children.Add(icons);
        var label = Show(new TextBlock(), "#greeting");
        Speak("ar", ("#greeting", "مرحبا"));
        Assert.Equal(("مرحبا", FlowDirection.RightToLeft), (label.Text, icons.FlowDirection));
    }

    [AvaloniaFact]
    public void A_label_can_take_marked_text_after_plain_text_and_the_other_way()
    {
        var label = new TextBlock();
        label.SetText("one");
        label.SetText("<b>two</b>!");
        // Marked text is held in Inlines, plain text in Text. After the last SetText the runs must
        // be gone, or two! would remain in the label beside three.
        Assert.Equal("two!", label.Inlines!.Text);
        label.SetText("three");
        Assert.Equal("three", label.Text);
        Assert.Empty(label.Inlines!);
    }

    /// <summary>
    /// Arabic letters join, so gaps would tear a word apart; the wanted spacing of 2 falls to 0
    /// there, and for Thai too.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("MIRA", 2)]
    [InlineData("ميرا", 0)]
    [InlineData("นอ|รา", 0)]
    public void Letters_that_belong_together_are_not_spaced(string text, double spacing)
    {
        var label = new TextBlock { LetterSpacing = 2 };
        label.SetText(text.Replace("|", "\u200B\u2060"));
        Assert.Equal(spacing, label.LetterSpacing);
    }

    /// <summary>
    /// In the rows | is an invisible pair, a zero width space and a word joiner, and ~ is a
    /// no-break space that ties the last word to the one before. Thai is tied by dropping the last
    /// pair, so ของ|คุณ becomes ของคุณ. The blanks inside the colour tag must survive, and a long
    /// last word or a short text gets no tie.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("The shelf is in order, and it is yours to open.", "The shelf is in order, and it is yours to~open.")]
    [InlineData("Wait for the <b>next one</b>, it is yours.", "Wait for the <b>next one</b>, it is~yours.")]
    [InlineData("It ends with a mark, at <color = #FFC966>night</color>", "It ends with a mark, at <color = #FFC966>night</color>")]
    [InlineData("The words at its end are unforgettable.", "The words at its end are unforgettable.")]
    [InlineData("It fits anyway.", "It fits anyway.")]
    [InlineData("เรื่อง|ของคุณ|ทุก|ทาง|เป็น|ของ|คุณ", "เรื่อง|ของคุณ|ทุก|ทาง|เป็น|ของคุณ")]
    public void A_text_that_wraps_does_not_end_with_one_short_word_alone(string text, string expected) =>
        Assert.Equal(expected, LastLine.Fill(text.Replace("|", "\u200B\u2060")).Replace("\u200B\u2060", "|").Replace('\u00A0', '~'));

    private TextBlock Show(TextBlock label, string key)
    {
        Localized.SetKey(label, key);
        _game.Host.Canvas.uiRoot.Children.Add(label);
        return label;
    }

    /// <summary>
    /// A call without texts sets the language with an empty table, which is enough where a test
    /// sets the label's text itself.
    /// </summary>
    private void Speak(string language, params (string Key, string Text)[] texts) =>
        _game.Facade.GetLocalizationProxy().SetLocalizationData(language, [language],
            LocalizationLanguageAsset.From(long.MaxValue, texts.ToDictionary(text => text.Key, text => text.Text)));
}
