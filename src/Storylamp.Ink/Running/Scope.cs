using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Finds, reads and sets variables as content names them.</summary>
internal static class Scope
{
    public static InkValue Read(StoryState state, Variable variable)
    {
        if (TryGetGlobal(state, variable, out var value))
            return value;
        if (!state.Flow.Top.TryGet(variable, out value))
            return variable.Fallback;
        return value.Kind == ValueKind.Reference ? Read(state, value.Reference) : value;
    }

    /// <summary>The variable itself, to pass on; of one that was passed by reference, the one that it stands for.</summary>
    public static InkValue Refer(StoryState state, Variable variable)
    {
        if (!state.Flow.Top.TryGet(variable, out var value))
            return InkValue.ReferTo(new Reference(variable, Reference.Global));
        return value.Kind == ValueKind.Reference ? value : InkValue.ReferTo(new Reference(variable, state.Flow.Top.Depth));
    }

    /// <summary>Declares a temporary variable of the running call.</summary>
    public static void Declare(StoryState state, Variable variable, InkValue value) =>
        state.Flow.Top = state.Flow.Top.With(state.Flow.Top.Depth, variable, value);

    /// <summary>Sets the variable that a name means here: a global one, a temporary one, or what that refers to.</summary>
    public static void Set(StoryState state, Variable variable, InkValue value)
    {
        if (TryGetGlobal(state, variable, out _))
            SetGlobal(state, variable, value);
        else if (!state.Flow.Top.TryGet(variable, out var old))
            throw new StoryException($"No variable {variable.Name} was declared before it was set");
        else if (old.Kind != ValueKind.Reference)
            Declare(state, variable, KeepOrigins(old, value));
        else if (old.Reference.Depth == Reference.Global)
            SetGlobal(state, old.Reference.Variable, value);
        else
            SetLocal(state, old.Reference, value);
    }

    public static void SetGlobal(StoryState state, Variable variable, InkValue value)
    {
        if (variable.Slot < 0)
            throw new StoryException($"The story declares no variable {variable.Name}");
        state.Globals[variable.Slot] = KeepOrigins(state.Globals[variable.Slot], value);
    }

    private static InkValue Read(StoryState state, Reference reference)
    {
        if (reference.Depth == Reference.Global)
            return TryGetGlobal(state, reference.Variable, out var value) ? value : reference.Variable.Fallback;
        return state.Flow.Top.At(reference.Depth).TryGet(reference.Variable, out var local) ? local : reference.Variable.Fallback;
    }

    private static void SetLocal(StoryState state, Reference reference, InkValue value)
    {
        state.Flow.Top.At(reference.Depth).TryGet(reference.Variable, out var old);
        state.Flow.Top = state.Flow.Top.With(reference.Depth, reference.Variable, KeepOrigins(old, value));
    }

    private static bool TryGetGlobal(StoryState state, Variable variable, out InkValue value)
    {
        value = variable.Slot < 0 ? default : state.Globals[variable.Slot];
        return value.Kind != ValueKind.None;
    }

    /// <summary>A list that is emptied still belongs to the lists that its items came from.</summary>
    private static InkValue KeepOrigins(InkValue old, InkValue value) =>
        value is { Kind: ValueKind.List, List.Count: 0 } && old.Kind == ValueKind.List ? new InkList([], old.List.Origins) : value;
}
