namespace Storylamp.Ink.Compiled;

/// <summary>One step of a story.</summary>
/// <param name="Argument">A small number that the operation needs: flags, a count, an operator.</param>
/// <param name="Data">What it works on: a text, a value, a variable, a target.</param>
internal readonly record struct Instruction(Op Op, int Argument = 0, object? Data = null);
