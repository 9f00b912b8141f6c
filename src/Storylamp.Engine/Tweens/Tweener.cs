using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Tweens;

/// <summary>Makes tweens and moves them with the frame loop.</summary>
public sealed class Tweener
{
    private readonly List<Tween> _tweens = [];

    public Tweener(FrameLoop loop)
    {
        Loop = loop;
        loop.Updating += Update;
    }

    /// <summary>Raised with the failure of a tween's callback; that tween ends, the others go on.</summary>
    public event Action<Exception>? CallbackFailed;

    /// <summary>The loop that moves them.</summary>
    public FrameLoop Loop { get; }

    /// <summary>Moves a value from what it is when the tween starts.</summary>
    public ValueTween To(Func<double> get, Action<double> set, double to, double duration) =>
        Add(new ValueTween(get, to, duration, set));

    public ValueTween Between(double from, double to, double duration, Action<double> set) =>
        Add(new ValueTween(() => from, to, duration, set));

    public Sequence Sequence() => Add(new Sequence());

    /// <summary>Calls back after a time; a handy way to be stopped by target or id.</summary>
    public Tween Call(double delay, Action action) => Sequence().AppendInterval(delay).OnComplete(action);

    /// <summary>Stops every tween of the target; their callbacks never run.</summary>
    public void Kill(object target) => ForEach(tween => ReferenceEquals(tween.Target, target), tween => tween.Kill());

    public void Kill(string id) => ForEach(tween => tween.Id == id, tween => tween.Kill());

    public void KillAll() => ForEach(_ => true, tween => tween.Kill());

    /// <summary>Puts every tween of the target at its end, callbacks included.</summary>
    public void Complete(object target) => ForEach(tween => ReferenceEquals(tween.Target, target), tween => tween.Complete());

    /// <summary>Puts every tween with the id at its end, callbacks included.</summary>
    public void Complete(string id) => ForEach(tween => tween.Id == id, tween => tween.Complete());

    private T Add<T>(T tween) where T : Tween
    {
        _tweens.Add(tween);
        return tween;
    }

    private void ForEach(Func<Tween, bool> condition, Action<Tween> action)
    {
        foreach (var tween in _tweens.SelectMany(tween => tween.SelfAndParts()).Where(condition).ToList())
            action(tween);
    }

    private void Update()
    {
        // Tweens made by callbacks of this frame start with the next one.
        var count = _tweens.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = _tweens[i];
            if (!tween.IsActive || tween.BelongsToSequence)
                continue;
            try
            {
                tween.Advance(tween.IsUnscaled ? Loop.UnscaledDeltaTime : Loop.DeltaTime);
            }
            catch (Exception exception)
            {
                tween.Kill();
                CallbackFailed?.Invoke(exception);
            }
        }
        _tweens.RemoveAll(tween => !tween.IsActive || tween.BelongsToSequence);
    }
}
