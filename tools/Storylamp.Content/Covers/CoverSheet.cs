/*
 * Paints each book's cover in three forms and lays them out in one PNG. Write checks all books
 * first and leaves without a file if problems holds any error, even one from before the call. The
 * covers are then painted in parallel, but drawn one after another.
 */
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Covers;

/// <summary>All covers side by side, to be looked at by their author.</summary>
public static class CoverSheet
{
    private const int Height = 630;
    private const int Gap = 12;

    private static readonly CoverForm[] Forms = [CoverForm.Lobby, CoverForm.Preview, CoverForm.Loading];

    public static void Write(string path, Catalogue catalogue, string content, string language, Problems problems)
    {
        var art = new Drawings(content);
        foreach (var book in catalogue.Books)
            new BookCover(book, art).Check(problems);
        if (problems.Errors.Count > 0)
            return;
        // AsOrdered keeps the books in sequence, so the form of cover i is always i % 3, which the
        // columns below rely on.
        var covers = catalogue.Books.AsParallel().AsOrdered()
            .SelectMany(book => Forms.Select(form => ContentException.Naming(book.CoverPath, () => Paint(book, form, art, language))))
            .ToList();
        // Whole-number widths at the common height, gap included: 432, 484 and 366 for the three
        // forms.
        var widths = covers.Select(cover => cover.Width * Height / cover.Height + Gap).ToList();
        // Must stay a multiple of the number of forms. Only then does a column hold a single form,
        // and the first row's widths fit all rows.
        var columns = 9;
        using var sheet = new SKBitmap(widths.Take(columns).Sum(), (covers.Count + columns - 1) / columns * (Height + Gap));
        using var canvas = new SKCanvas(sheet);
        for (var i = 0; i < covers.Count; i++)
        {
            var left = widths.Take(i % columns).Sum();
            var place = SKRect.Create(left, i / columns * (Height + Gap), widths[i % columns] - Gap, Height);
            using var cover = SKImage.FromBitmap(covers[i]);
            canvas.DrawImage(cover, place, new SKSamplingOptions(SKCubicResampler.Mitchell));
        }
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    private static SKBitmap Paint(Book book, CoverForm form, Drawings art, string language)
    {
        var cover = new BookCover(book, art);
        var picture = cover.Paint(form);
        return form == CoverForm.Lobby ? cover.AddTitle(picture, language) : picture;
    }
}
