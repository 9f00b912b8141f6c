namespace Storylamp.Ink.Running;

/// <summary>What a piece of output is.</summary>
internal enum PieceKind : byte
{
    /// <summary>Text with something to see in it.</summary>
    Solid,
    /// <summary>Only blanks and tabs.</summary>
    Blank,
    Newline,
    /// <summary>Where a text that a calculation needs began.</summary>
    TextStart,
    TagStart,
    TagEnd,
    /// <summary>A whole tag.</summary>
    Tag,
}

/// <summary>A piece of output that isn't a line yet.</summary>
/// <param name="WasGlued">At the start of a text or tag: whether the output before it ended in glue.</param>
internal readonly record struct Piece(PieceKind Kind, string Text = "", bool WasGlued = false)
{
    public bool IsText => Kind <= PieceKind.Newline;
    public bool IsSpace => Kind is PieceKind.Blank or PieceKind.Newline;
}
