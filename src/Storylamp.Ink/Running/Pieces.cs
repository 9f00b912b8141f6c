namespace Storylamp.Ink.Running;

/// <summary>Takes texts apart where their line breaks matter to the line they become part of.</summary>
internal static class Pieces
{
    private const string Blanks = " \t", Spaces = " \t\n";

    /// <summary>The kind of a text without line breaks at its ends.</summary>
    public static PieceKind KindOf(string text) => text.AsSpan().TrimStart(Blanks).Length == 0 ? PieceKind.Blank : PieceKind.Solid;

    /// <summary>Whether a text must be split before it is printed.</summary>
    public static bool HasOuterBreaks(ReadOnlySpan<char> text) =>
        text[..^text.TrimStart(Spaces).Length].Contains('\n') || text[text.TrimEnd(Spaces).Length..].Contains('\n');

    /// <summary>The pieces of a text with outer breaks. Those at either end count as one.</summary>
    public static IEnumerable<(PieceKind Kind, string Text)> Split(string text)
    {
        var inner = text.Trim([.. Spaces]);
        var start = text.IndexOf(inner, StringComparison.Ordinal);
        var before = text[..(inner.Length == 0 ? text.Length : start)];
        var after = inner.Length == 0 ? "" : text[(start + inner.Length)..];
        return [.. Space(before), .. inner.Length == 0 ? [] : new[] { (PieceKind.Solid, inner) }, .. Space(after)];
    }

    private static IEnumerable<(PieceKind Kind, string Text)> Space(string space)
    {
        var first = space.IndexOf('\n');
        if (first < 0)
            return space.Length == 0 ? [] : [(PieceKind.Blank, space)];
        var last = space.LastIndexOf('\n');
        return new[] { (PieceKind.Blank, space[..first]), (PieceKind.Newline, "\n"), (PieceKind.Blank, space[(last + 1)..]) }
            .Where(piece => piece.Item2.Length > 0);
    }
}
