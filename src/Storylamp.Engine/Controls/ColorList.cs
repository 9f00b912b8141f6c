using Avalonia.Media;

namespace Storylamp.Engine.Controls;

/// <summary>Some colours; written with blanks between them.</summary>
public sealed record ColorList(IReadOnlyList<Color> Colors)
{
    public static ColorList Parse(string text) =>
        new([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Color.Parse)]);
}
