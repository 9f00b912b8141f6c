using Avalonia.Data.Converters;

namespace Storylamp.Game.Ui;

/// <summary>
/// The distance of two lines of text, from the size of its letters. It is the same for all scripts, whatever room their
/// fonts ask for, so that a page keeps its shape in every language.
/// </summary>
public static class LineHeight
{
    public static readonly IValueConverter OfText = new FuncValueConverter<double, double>(size => Math.Round(size * 1.36));
    public static readonly IValueConverter OfTitle = new FuncValueConverter<double, double>(size => Math.Round(size * 1.28));
}
