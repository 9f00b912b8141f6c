using System.Collections;
using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;

namespace Storylamp.Ink;

/// <summary>The variables that a story declares, in the order of their declarations.</summary>
public sealed class StoryVariables : IReadOnlyCollection<KeyValuePair<string, InkValue>>
{
    private readonly CompiledStory _story;
    private readonly Func<Session> _session;
    private readonly List<(string? Name, Action<string, InkValue> Observer)> _observers = [];
    private InkValue[] _before = [];
    private bool _isInStep;

    internal StoryVariables(CompiledStory story, Func<Session> session)
    {
        _story = story;
        _session = session;
        Names = [.. story.Globals.Select(variable => variable.Name)];
    }

    public IReadOnlyList<string> Names { get; }

    public int Count => Names.Count;

    /// <summary>The value of a variable. Setting it tells the observers at once, unless it had that value.</summary>
    /// <exception cref="StoryException">The story declares no variable of that name.</exception>
    public InkValue this[string name]
    {
        get => State.Globals[SlotOf(name)];
        set
        {
            var slot = SlotOf(name);
            if (value.Kind == ValueKind.None)
                throw new StoryException($"The variable {name} needs a value");
            if (State.Globals[slot] == value)
                return;
            State.Globals[slot] = value;
            if (!_isInStep)
                Tell(slot);
        }
    }

    public bool Contains(string name) => _story.FindVariable(name) is { Slot: >= 0 };

    /// <summary>Calls an observer whenever the variable has changed: at once if the game set it, else after the step.</summary>
    public void Observe(string name, Action<string, InkValue> observer)
    {
        SlotOf(name);
        _observers.Add((name, observer));
    }

    /// <summary>Calls an observer whenever any variable has changed.</summary>
    public void ObserveAll(Action<string, InkValue> observer) => _observers.Add((null, observer));

    /// <summary>Removes an observer from all variables.</summary>
    public void StopObserving(Action<string, InkValue> observer) => _observers.RemoveAll(entry => entry.Observer == observer);

    public IEnumerator<KeyValuePair<string, InkValue>> GetEnumerator() =>
        Names.Select(name => KeyValuePair.Create(name, this[name])).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private StoryState State => _session().State;

    /// <summary>Remembers the values before a step, if anyone wants to know what it changes.</summary>
    internal void BeginStep()
    {
        _isInStep = true;
        _before = _observers.Count == 0 ? [] : State.Globals.Span.ToArray();
    }

    internal void EndStep()
    {
        _isInStep = false;
        var before = _before;
        _before = [];
        for (var slot = 0; slot < before.Length; slot++)
            if (before[slot] != State.Globals[slot])
                Tell(slot);
    }

    private void Tell(int slot)
    {
        var name = Names[slot];
        foreach (var (_, observer) in _observers.Where(entry => entry.Name is null || entry.Name == name).ToArray())
            observer(name, State.Globals[slot]);
    }

    private int SlotOf(string name) => _story.FindVariable(name) is { Slot: >= 0 } variable
        ? variable.Slot
        : throw new StoryException($"The story declares no variable {name}");
}
