/*
 * Runs tweens and callbacks from one list, kept in order of start time. The frame loop moves only
 * the outermost sequence; Show then hands each part its own time, counted from that part's start.
 * Set a tween's delay and loops before adding it, since its length is read only then.
 */
namespace Storylamp.Engine.Tweens;

/// <summary>Tweens and callbacks on one time line. Its parts follow the sequence's time, also if they were unscaled.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Part> _parts = [];
    private double _length;
    /// <summary>
    /// Only Insert moves this, so Join after an interval or a callback still starts with the last
    /// tween.
    /// </summary>
    private double _lastStart;

    internal Sequence()
    {
    }

    public override double Duration => _length;

    /// <summary>Adds the tween after everything so far.</summary>
    public Sequence Append(Tween tween) => Insert(_length, tween);

    /// <summary>Adds the tween beside the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence Insert(double at, Tween tween)
    {
        if (double.IsInfinity(tween.TotalDuration))
            throw new ArgumentException("An endless tween cannot stand in a sequence.", nameof(tween));
        // The tweener drops such a tween from its own list; SelfAndParts keeps it within reach of
        // Kill and Complete.
        tween.BelongsToSequence = true;
        Add(new Part(at, tween, null));
        _lastStart = at;
        _length = Math.Max(_length, at + tween.TotalDuration);
        return this;
    }

    public Sequence AppendInterval(double seconds)
    {
        _length += seconds;
        return this;
    }

    public Sequence AppendCallback(Action action) => InsertCallback(_length, action);

    public Sequence InsertCallback(double at, Action action)
    {
        Add(new Part(at, null, action));
        _length = Math.Max(_length, at);
        return this;
    }

    internal override void Rewind()
    {
        base.Rewind();
        OnNextPass();
    }

    internal override IEnumerable<Tween> SelfAndParts() =>
        _parts.Where(part => part.Tween != null).SelectMany(part => part.Tween!.SelfAndParts()).Prepend(this);

    protected override void Begin()
    {
    }

    protected override void Show(double seconds, int pass)
    {
        foreach (var part in _parts)
        {
            // A part may kill the sequence, which stops the rest; the first part still to come
            // ends the walk.
            if (!IsActive || part.At > seconds)
                return;
            part.Tween?.MoveTo(seconds - part.At);
            part.CallOnce();
        }
    }

    protected override void OnNextPass()
    {
        foreach (var part in _parts)
            part.Rewind();
    }

    private void Add(Part part)
    {
        // Parts with equal starts keep the order of adding: a new one at 2 goes after the others
        // at 2.
        var next = _parts.FindIndex(other => other.At > part.At);
        _parts.Insert(next < 0 ? _parts.Count : next, part);
    }

    private sealed class Part(double at, Tween? tween, Action? callback)
    {
        private bool _called;

        public double At => at;

        public Tween? Tween => tween;

        public void CallOnce()
        {
            if (_called)
                return;
            // Set before the call, so a callback that completes the sequence does not run itself
            // again.
            _called = true;
            callback?.Invoke();
        }

        public void Rewind()
        {
            _called = false;
            tween?.Rewind();
        }
    }
}
