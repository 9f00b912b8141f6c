/*
 * Works out the operators whose operands have already been reduced to int or float. Operators
 * picks the overload by the kind of the operands: one operand for Negate to ToFloat, two for Add
 * to Or. A list or text operator, or one with the wrong number of operands, falls through to
 * Operators.Unfit, which builds the exception that is thrown.
 */
namespace Storylamp.Ink.Running;

/// <summary>The operators on numbers; truth values count as zero and one.</summary>
internal static class Numbers
{
    /// <summary>
    /// Rounding and ToInt hand the whole number back as it is, and only ToFloat changes its kind.
    /// </summary>
    public static InkValue Apply(Operator action, int value) => action switch
    {
        Operator.Negate => -value,
        Operator.Not => value == 0,
        Operator.Floor or Operator.Ceiling or Operator.ToInt => value,
        Operator.ToFloat => (float)value,
        _ => throw Operators.Unfit(action, ValueKind.Int),
    };

    /// <summary>
    /// Not yields the number 1 or 0 here, not a truth value as for whole numbers. ToInt cuts
    /// towards zero while Floor goes down: -2.5 becomes -2 with ToInt and -3 with Floor.
    /// </summary>
    public static InkValue Apply(Operator action, float value) => action switch
    {
        Operator.Negate => -value,
        Operator.Not => value == 0 ? 1 : 0,
        Operator.Floor => MathF.Floor(value),
        Operator.Ceiling => MathF.Ceiling(value),
        Operator.ToInt => (int)value,
        Operator.ToFloat => value,
        _ => throw Operators.Unfit(action, ValueKind.Float),
    };

    /// <summary>
    /// Division drops the fraction, so 7 / 2 is 3, and a remainder takes the sign of the left side,
    /// so -7 % 2 is -1. The zero check must stand above both arms, as the first arm that fits wins.
    /// Power is a float even for whole operands.
    /// </summary>
    public static InkValue Apply(Operator action, int left, int right) => action switch
    {
        Operator.Add => left + right,
        Operator.Subtract => left - right,
        Operator.Multiply => left * right,
        Operator.Divide or Operator.Remainder when right == 0 => throw new StoryException($"{left} can't be divided by zero"),
        // The lowest number has no positive counterpart, and the processor would fail over it.
        Operator.Divide => right == -1 ? -left : left / right,
        Operator.Remainder => right == -1 ? 0 : left % right,
        Operator.Power => (float)Math.Pow(left, right),
        Operator.Min => Math.Min(left, right),
        Operator.Max => Math.Max(left, right),
        Operator.Equal => left == right,
        Operator.NotEqual => left != right,
        Operator.Less => left < right,
        Operator.LessOrEqual => left <= right,
        Operator.Greater => left > right,
        Operator.GreaterOrEqual => left >= right,
        Operator.And => left != 0 && right != 0,
        Operator.Or => left != 0 || right != 0,
        _ => throw Operators.Unfit(action, ValueKind.Int),
    };

    /// <summary>
    /// Division by zero doesn't fail here as it does for whole numbers: 1 / 0 gives infinity and 0
    /// / 0 gives NaN.
    /// </summary>
    public static InkValue Apply(Operator action, float left, float right) => action switch
    {
        Operator.Add => left + right,
        Operator.Subtract => left - right,
        Operator.Multiply => left * right,
        Operator.Divide => left / right,
        Operator.Remainder => left % right,
        Operator.Power => MathF.Pow(left, right),
        Operator.Min => MathF.Min(left, right),
        Operator.Max => MathF.Max(left, right),
        Operator.Equal => left == right,
        Operator.NotEqual => left != right,
        Operator.Less => left < right,
        Operator.LessOrEqual => left <= right,
        Operator.Greater => left > right,
        Operator.GreaterOrEqual => left >= right,
        Operator.And => left != 0 && right != 0,
        Operator.Or => left != 0 || right != 0,
        _ => throw Operators.Unfit(action, ValueKind.Float),
    };
}
