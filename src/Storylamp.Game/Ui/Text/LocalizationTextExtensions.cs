using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Storylamp.Game.Ui;

public static class LocalizationTextExtensions
{
    private const char RightToLeftMark = '\u200F';

    /// <summary>Shows a text of the game: set as in print, with its markup, and in the direction in which its letters are read.</summary>
    public static void SetText(this TextBlock label, string? text)
    {
        text = LastLine.Fill(PrintedMarks.Set(text ?? ""));
        var isRtl = label.IsReadFromRight(text);
        label.FlowDirection = isRtl ? FlowDirection.RightToLeft : FlowDirection.LeftToRight;
        // Letters that join would be torn apart, and the marks between Thai words would be seen as gaps.
        if (RTLTextExtension.IsRtl(text) || text.Contains(LastLine.ThaiBoundary, StringComparison.Ordinal))
            label.LetterSpacing = 0;
        // The full stop after a Latin name would else stand before it.
        if (isRtl && text.Length > 1 && char.IsPunctuation(text[^1]) && char.IsAsciiLetterOrDigit(text[^2]))
            text += RightToLeftMark;
        label.Inlines?.Clear();
        if (Markup.HasTags(text))
            label.Inlines = [.. Markup.Parse(text).Select(ToInline)];
        else
            label.Text = text;
    }

    private static Run ToInline(MarkupRun run)
    {
        var inline = new Run(run.Text);
        if (run.IsBold)
            inline.FontWeight = FontWeight.Bold;
        if (run.IsItalic)
            inline.FontStyle = FontStyle.Italic;
        if (run.Size is { } size)
            inline.FontSize = size;
        if (run.Color is { } color)
            inline.Foreground = new SolidColorBrush(color);
        return inline;
    }
}
