/*
 * An array with an undo log: while marked, each write first records the old value, which Rewind
 * puts back and Keep forgets.
 */
namespace Storylamp.Ink.Running;

/// <summary>Values that can be brought back to how they were at a mark.</summary>
internal sealed class RewindableArray<T>(int length)
{
    private readonly T[] _values = new T[length];
    private readonly List<(int Index, T Value)> _replaced = [];
    private bool _isMarked;

    public ReadOnlySpan<T> Span => _values;

    public T this[int index]
    {
        get => _values[index];
        set
        {
            // Without a mark nothing is logged, so the log can't grow during normal play.
            if (_isMarked)
                _replaced.Add((index, _values[index]));
            _values[index] = value;
        }
    }

    public void Mark() => _isMarked = true;

    public void Keep()
    {
        _isMarked = false;
        _replaced.Clear();
    }

    public void Rewind()
    {
        // Goes backwards because a slot may be logged twice: after 1, 2, 3 the log holds 1 and 2,
        // and 1 must be written last.
        for (var i = _replaced.Count - 1; i >= 0; i--)
            _values[_replaced[i].Index] = _replaced[i].Value;
        Keep();
    }
}
