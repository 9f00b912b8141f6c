using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;

namespace Storylamp.Game.Ui;

/// <summary>
/// A text set as in a book: its lines are about equally long, so that none is left with a single word, and end with a sentence
/// where they can. A quotation mark that begins one stands outside the edge at which all their letters begin, if they have one.
/// </summary>
public class BookText : TextBlock
{
    private const string OpeningMarks = "“‘„‚«‹";
    private const string EndsOfSentences = ".!?؟…”“»";

    /// <summary>How narrow lines may become, as a share of the room that they have, and by how much two widths differ that are tried.</summary>
    private const double Narrowest = 0.6;
    private const double Step = 0.05;

    /// <summary>As a share of the longest one.</summary>
    private const double ShortestLastLine = 0.5;

    /// <summary>What stands in the lines. They are drawn often, and the words must not be put together each time.</summary>
    private string _text = "";

    /// <summary>All that is read.</summary>
    public string Words => (Inlines is { Count: > 0 } inlines ? inlines.Text : Text) ?? "";

    protected override Type StyleKeyOverride => typeof(TextBlock);

    protected override Size MeasureOverride(Size availableSize)
    {
        _text = Words;
        var size = base.MeasureOverride(availableSize);
        if (double.IsInfinity(availableSize.Width) || TextLayout.TextLines.Count == 1)
            return size;
        var (best, most) = (availableSize, CountSentences());
        for (var share = 1 - Step; share >= Narrowest; share -= Step)
        {
            var narrower = availableSize.WithWidth(availableSize.Width * share);
            if (base.MeasureOverride(narrower).Height > size.Height)
                break;
            var count = CountSentences();
            if (count >= most)
                (best, most) = (narrower, count);
        }
        return base.MeasureOverride(best);
    }

    protected override void RenderTextLayout(DrawingContext context, Point origin)
    {
        foreach (var line in TextLayout.TextLines)
        {
            DrawLine(context, line, origin + new Point(HangOf(line), 0));
            origin += new Point(0, line.Height);
        }
    }

    protected virtual void DrawLine(DrawingContext context, TextLine line, Point origin) => line.Draw(context, origin);

    /// <summary>How many lines end with a sentence; less than none where a short one is left at the end.</summary>
    private int CountSentences()
    {
        var lines = TextLayout.TextLines;
        return lines[^1].Width < lines.Max(line => line.Width) * ShortestLastLine ? -1 : lines.Count(EndsWithSentence);
    }

    private bool EndsWithSentence(TextLine line)
    {
        var end = line.FirstTextSourceIndex + line.Length - line.TrailingWhitespaceLength - 1;
        return end >= 0 && end < _text.Length && EndsOfSentences.Contains(_text[end]);
    }

    private double HangOf(TextLine line)
    {
        var start = line.FirstTextSourceIndex;
        if (TextAlignment == TextAlignment.Center || start >= _text.Length || !OpeningMarks.Contains(_text[start]))
            return 0;
        var mark = line.GetTextBounds(start, 1)[0];
        return mark.FlowDirection == FlowDirection.RightToLeft ? mark.Rectangle.Width : -mark.Rectangle.Width;
    }
}
