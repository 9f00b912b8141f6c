namespace Storylamp.Engine.Tweens;

/// <summary>
/// A timed change. Made by <see cref="Tweener"/>, set up in the frame of its making, and moved by the frame loop from
/// the next frame on. A killed tween's callbacks never run.
/// </summary>
public abstract class Tween
{
    private readonly TaskCompletionSource<bool> _ended = new();
    private Action? _onComplete;
    private double _delay;
    private double _elapsed;
    private int _passes = 1;
    private int _pass;
    private bool _started;
    private bool _killed;
    private Func<bool>? _condition;

    /// <summary>What this tween moves; <see cref="Tweener.Kill(object)"/> finds it by this.</summary>
    public object? Target { get; private set; }

    public string? Id { get; private set; }

    public bool IsUnscaled { get; private set; }

    public bool IsActive { get; private set; } = true;

    /// <summary>Ends with the tween: true when it came to its end, false when it was killed.</summary>
    public Task<bool> Ended => _ended.Task;

    /// <summary>The length of one pass in seconds, without the delay.</summary>
    public abstract double Duration { get; }

    /// <summary>Delay and all passes together; without end for an endless tween.</summary>
    internal double TotalDuration => _passes < 0 ? double.PositiveInfinity : _delay + Duration * _passes;

    /// <summary>Set for a tween that a sequence moves.</summary>
    internal bool BelongsToSequence { get; set; }

    public Tween On(object target)
    {
        Target = target;
        return this;
    }

    public Tween Named(string id)
    {
        Id = id;
        return this;
    }

    /// <summary>Follows real time, whatever the game's time scale.</summary>
    public Tween Unscaled()
    {
        IsUnscaled = true;
        return this;
    }

    /// <summary>Lets the tween stand still in each frame in which the condition does not hold.</summary>
    public Tween While(Func<bool> condition)
    {
        _condition = condition;
        return this;
    }

    public Tween After(double delay)
    {
        _delay = delay;
        return this;
    }

    /// <summary>Runs the given number of passes; -1 is endless.</summary>
    public Tween Loop(int passes = -1)
    {
        _passes = passes;
        return this;
    }

    public Tween OnComplete(Action action)
    {
        _onComplete += action;
        return this;
    }

    /// <summary>Stops where it is; no callback runs.</summary>
    public void Kill()
    {
        _killed = true;
        End(completed: false);
    }

    /// <summary>Jumps to the end and runs the callbacks; an endless tween only stops.</summary>
    public void Complete()
    {
        if (double.IsInfinity(TotalDuration))
            Kill();
        else
            MoveTo(TotalDuration);
    }

    internal void Advance(double seconds)
    {
        if (_condition?.Invoke() != false)
            MoveTo(_elapsed + seconds);
    }

    /// <summary>Puts the tween at a moment counted from its start, delay included.</summary>
    internal void MoveTo(double elapsed)
    {
        if (!IsActive)
            return;
        _elapsed = elapsed;
        if (elapsed < _delay)
            return;
        if (!_started)
        {
            _started = true;
            Begin();
        }
        ShowPasses(elapsed - _delay, elapsed >= TotalDuration);
        if (elapsed >= TotalDuration)
            End(completed: true);
    }

    /// <summary>Makes a finished tween ready to run again from the same start; a killed one stays dead.</summary>
    internal virtual void Rewind()
    {
        _elapsed = 0;
        _pass = 0;
        IsActive = !_killed;
    }

    /// <summary>This tween and those inside it.</summary>
    internal virtual IEnumerable<Tween> SelfAndParts() => [this];

    /// <summary>Called once, when the delay is over: takes the value from which the way starts.</summary>
    protected abstract void Begin();

    /// <summary>Shows a moment of one pass, 0 to <see cref="Duration"/> seconds.</summary>
    protected abstract void Show(double seconds, int pass);

    /// <summary>Called between two passes.</summary>
    protected virtual void OnNextPass()
    {
    }

    private void ShowPasses(double running, bool finished)
    {
        var pass = finished ? _passes - 1 : Duration > 0 ? (int)(running / Duration) : 0;
        if (pass > _pass)
        {
            Show(Duration, _pass);
            _pass = pass;
            OnNextPass();
        }
        if (IsActive)
            Show(finished ? Duration : running - pass * Duration, pass);
    }

    private void End(bool completed)
    {
        if (!IsActive)
            return;
        IsActive = false;
        if (completed)
            _onComplete?.Invoke();
        _ended.TrySetResult(completed);
    }
}
