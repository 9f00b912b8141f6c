/*
 * Turns the pieces of the output into the text and tags that the player gets. Of sends text pieces
 * to the line, or to a separate builder while a tag is open, and collects finished tags in order.
 */
namespace Storylamp.Ink.Running;

/// <summary>What the player gets to read: a line and its tags.</summary>
internal sealed record Line(string Text, IReadOnlyList<string> Tags)
{
    public static Line Empty { get; } = new("", []);

    /// <param name="text">An empty builder to use.</param>
    public static Line Of(Output output, LineBuilder text)
    {
        LineBuilder? tag = null;
        List<string>? tags = null;
        foreach (var piece in output.Pieces)
        {
            if (piece.IsText)
                (tag ?? text).Append(piece.Text);
            else if (piece.Kind == PieceKind.Tag)
                (tags ??= []).Add(piece.Text);
            else if (piece.Kind is PieceKind.TagStart or PieceKind.TagEnd)
            {
                // A new tag start also closes an open tag, and a tag without text is dropped.
                FinishTag(tag, ref tags);
                tag = piece.Kind == PieceKind.TagStart ? new LineBuilder() : null;
            }
        }
        FinishTag(tag, ref tags);
        return new Line(text.Take(), tags ?? Empty.Tags);
    }

    private static void FinishTag(LineBuilder? tag, ref List<string>? tags)
    {
        if (tag?.Take() is { Length: > 0 } text)
            (tags ??= []).Add(text);
    }
}
