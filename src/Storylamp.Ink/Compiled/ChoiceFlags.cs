namespace Storylamp.Ink.Compiled;

/// <summary>The argument of a choice: what the stack holds for it, and when it is offered.</summary>
[Flags]
internal enum ChoiceFlags
{
    HasCondition = 1,
    HasStartText = 2,
    HasChoiceOnlyText = 4,
    /// <summary>Never shown; taken when no other choice is left.</summary>
    InvisibleDefault = 8,
    OnceOnly = 16,
}
