namespace Storylamp.Ink.Running;

/// <summary>The output of the current step, with the rules for which line breaks count.</summary>
internal sealed class Output
{
    /// <summary>The most letters in a text of the story.</summary>
    public const int MaxLength = 1_000_000;

    private const int MaxPieces = 10_000;
    private const int MaxCalculated = 10_000_000;

    private static readonly Piece s_newline = new(PieceKind.Newline, "\n");

    private readonly RewindableList<Piece> _pieces = [];
    private (bool IsGlued, int Solids) _mark;

    /// <summary>The position of the first piece; positions go on counting from step to step.</summary>
    private int _start;
    private bool _isGlued;
    private int _calculated;

    public int Position => _start + _pieces.Count;

    /// <summary>The number of texts that were printed, but for those in a text for a calculation.</summary>
    public int Solids { get; private set; }

    /// <summary>How many texts for calculations are being put together.</summary>
    public int OpenTexts { get; private set; }

    public IReadOnlyList<Piece> Pieces => _pieces;

    public bool EndsInNewline
    {
        get
        {
            for (var i = _pieces.Count - 1; i >= 0 && _pieces[i].IsSpace; i--)
                if (_pieces[i].Kind == PieceKind.Newline)
                    return true;
            return false;
        }
    }

    public bool EndsInTag => _pieces is [.., { Kind: PieceKind.Tag }];

    /// <summary>Whether a tag is being put together.</summary>
    public bool IsInTag => _pieces.FindLast(piece => piece.Kind is PieceKind.TagStart or PieceKind.TagEnd).Kind == PieceKind.TagStart;

    public void Clear()
    {
        _start += _pieces.Count;
        _pieces.Clear();
        _isGlued = false;
        _calculated = 0;
        OpenTexts = 0;
    }

    /// <summary>Fails when the calculations for one line have come to more text than a book.</summary>
    public void CountCalculated(string text)
    {
        _calculated += text.Length;
        if (_calculated > MaxCalculated)
            throw new StoryException("A text grows without end");
    }

    public void Mark()
    {
        _pieces.Mark();
        _mark = (_isGlued, Solids);
    }

    public void Rewind()
    {
        _pieces.Rewind();
        (_isGlued, Solids) = _mark;
        OpenTexts = 0;
    }

    /// <param name="functionStart">The position at which the running function began, or -1 outside of functions.</param>
    public void Add(PieceKind kind, string text, int functionStart = -1)
    {
        if (kind == PieceKind.Solid)
        {
            _isGlued = false;
            if (!IsTextOpenSince(functionStart))
                Solids++;
        }
        else if (kind == PieceKind.TagEnd)
            _isGlued = _pieces.FindLast(piece => piece.Kind == PieceKind.TagStart).WasGlued;
        Add(new Piece(kind, text));
    }

    /// <summary>Breaks the line, unless it is glued, empty, or a function has printed nothing yet.</summary>
    /// <param name="function">The running function, if it is one.</param>
    public void AddNewline(Frame? function)
    {
        var isFunctionSilent = function?.SolidsBefore == Solids && !IsTextOpenSince(function.OutputStart);
        if (!_isGlued && !isFunctionSilent && !EndsInNewline && _pieces.Exists(piece => piece.IsText))
            Add(s_newline);
    }

    /// <summary>Joins what comes to what stands there, without a line break between them.</summary>
    public void Glue()
    {
        var end = _pieces.Count;
        for (var i = end - 1; i >= 0 && _pieces[i].IsSpace; i--)
            if (_pieces[i].Kind == PieceKind.Newline)
                end = i;
        _pieces.RemoveRange(end, _pieces.Count - end);
        _isGlued = true;
    }

    /// <summary>Removes the white space that a function has left behind it.</summary>
    public void TrimFunction(Frame function)
    {
        var first = function.SolidsBefore == Solids ? function.OutputStart - _start : 0;
        for (var i = _pieces.Count - 1; i >= Math.Max(first, 0); i--)
        {
            if (_pieces[i].IsSpace)
                _pieces.RemoveAt(i);
            else if (_pieces[i].IsText)
                break;
        }
    }

    public void StartText()
    {
        Open(PieceKind.TextStart);
        OpenTexts++;
    }

    /// <summary>What comes is a tag, up to a piece of kind TagEnd or, within a text, <see cref="EndTag"/>.</summary>
    public void StartTag() => Open(PieceKind.TagStart);

    /// <summary>Takes the text since <see cref="StartText"/> out of the output.</summary>
    public string EndText()
    {
        var start = FindLast(PieceKind.TextStart, "A text ends that never began");
        var text = TextFrom(start);
        _isGlued = _pieces[start].WasGlued;
        RemoveTextFrom(start);
        OpenTexts--;
        return text;
    }

    /// <summary>Takes the tag that was begun last out of the output.</summary>
    public string EndTag()
    {
        var start = FindLast(PieceKind.TagStart, "A tag ends that never began");
        var text = LineBuilder.Clean(TextFrom(start));
        _isGlued = _pieces[start].WasGlued;
        _pieces.RemoveRange(start, _pieces.Count - start);
        return text;
    }

    /// <summary>Glue before and after an insertion, and glue within it, have nothing to do with each other.</summary>
    private void Open(PieceKind kind)
    {
        Add(new Piece(kind, WasGlued: _isGlued));
        _isGlued = false;
    }

    private void Add(Piece piece)
    {
        if (_pieces.Count == MaxPieces)
            throw new StoryException("A line grows without end");
        _pieces.Add(piece);
    }

    private string TextFrom(int start)
    {
        var texts = _pieces.Skip(start).Where(piece => piece.IsText).Select(piece => piece.Text);
        return texts.Sum(text => (long)text.Length) <= MaxLength ? string.Concat(texts) : throw new StoryException("A text grows without end");
    }

    private int FindLast(PieceKind kind, string complaint)
    {
        var index = _pieces.FindLastIndex(piece => piece.Kind == kind);
        return index >= 0 ? index : throw new StoryException(complaint);
    }

    private bool IsTextOpenSince(int position) =>
        OpenTexts > 0 && _pieces.FindLastIndex(piece => piece.Kind == PieceKind.TextStart) >= position - _start;

    /// <summary>Whole tags stay: they belong to the line around the text.</summary>
    private void RemoveTextFrom(int start)
    {
        var kept = start;
        for (var i = start; i < _pieces.Count; i++)
            if (_pieces[i].Kind == PieceKind.Tag)
                _pieces[kept++] = _pieces[i];
        _pieces.RemoveRange(kept, _pieces.Count - kept);
    }
}
