/*
 * Maps the words of the story format to operators and applies them to values of mixed kinds. With
 * two operands, missing values are turned away first, then lists are handled, and the rest is
 * widened to the larger of both kinds. The work itself is done in Numbers, in Lists or, for text,
 * here. A combination that has no meaning ends in Unfit, which Numbers uses too.
 */
namespace Storylamp.Ink.Running;

/// <summary>Calculates with values, widening them to a common kind.</summary>
internal static class Operators
{
    /// <summary>The operators by their words in the published format.</summary>
    public static readonly IReadOnlyDictionary<string, Operator> Words = new Dictionary<string, Operator>
    {
        ["_"] = Operator.Negate,
        ["!"] = Operator.Not,
        ["FLOOR"] = Operator.Floor,
        ["CEILING"] = Operator.Ceiling,
        ["INT"] = Operator.ToInt,
        ["FLOAT"] = Operator.ToFloat,
        ["LIST_MIN"] = Operator.ListMin,
        ["LIST_MAX"] = Operator.ListMax,
        ["LIST_ALL"] = Operator.ListAll,
        ["LIST_COUNT"] = Operator.ListCount,
        ["LIST_VALUE"] = Operator.ListValue,
        ["LIST_INVERT"] = Operator.ListInvert,
        ["+"] = Operator.Add,
        ["-"] = Operator.Subtract,
        ["*"] = Operator.Multiply,
        ["/"] = Operator.Divide,
        ["%"] = Operator.Remainder,
        ["POW"] = Operator.Power,
        ["MIN"] = Operator.Min,
        ["MAX"] = Operator.Max,
        ["=="] = Operator.Equal,
        ["!="] = Operator.NotEqual,
        ["<"] = Operator.Less,
        ["<="] = Operator.LessOrEqual,
        [">"] = Operator.Greater,
        [">="] = Operator.GreaterOrEqual,
        ["&&"] = Operator.And,
        ["||"] = Operator.Or,
        ["?"] = Operator.Has,
        ["!?"] = Operator.HasNot,
        ["L^"] = Operator.Intersect,
    };

    /// <summary>
    /// Rests on the order in the enum: ListInvert gives false, Add and what follows it give true. A
    /// new operator must be put on the right side of Add.
    /// </summary>
    public static bool TakesTwo(Operator action) => action >= Operator.Add;

    /// <summary>
    /// Truth values are calculated as whole numbers. Text, targets and missing values have no
    /// operator with one operand and fail.
    /// </summary>
    public static InkValue Apply(Operator action, InkValue value) => value.Kind switch
    {
        ValueKind.Bool or ValueKind.Int => Numbers.Apply(action, value.Whole),
        ValueKind.Float => Numbers.Apply(action, value.Single),
        ValueKind.List => Lists.Apply(action, value.List),
        _ => throw Unfit(action, value.Kind),
    };

    public static InkValue Apply(Operator action, InkValue left, InkValue right)
    {
        // Must come first: otherwise a missing value next to a text would be widened to text, and
        // the hint about a forgotten return would be lost.
        if (left.Kind == ValueKind.None || right.Kind == ValueKind.None)
            throw Unfit(action, ValueKind.None);
        // Lists aren't widened, so they leave before the common kind is worked out.
        if (left.Kind == ValueKind.List || right.Kind == ValueKind.List)
            return ApplyToList(action, left, right);
        // Works only as long as ValueKind is declared from narrow to wide. For 2 + 0.5 the common
        // kind is Float, so both sides are read as floats and the sum is 2.5.
        var common = left.Kind > right.Kind ? left.Kind : right.Kind;
        // Targets can only be compared with each other, and only for being equal or not.
        return common switch
        {
            ValueKind.Bool or ValueKind.Int => Numbers.Apply(action, left.Whole, right.Whole),
            ValueKind.Float => Numbers.Apply(action, left.AsFloat(), right.AsFloat()),
            ValueKind.Text => ApplyToText(action, left.ToString(), right.ToString()),
            ValueKind.Target when left.Kind == right.Kind && action == Operator.Equal => left.Equals(right),
            ValueKind.Target when left.Kind == right.Kind && action == Operator.NotEqual => !left.Equals(right),
            _ => throw Unfit(action, common),
        };
    }

    /// <summary>
    /// Returns the exception rather than throwing it, so that a switch arm can throw it in place.
    /// </summary>
    public static StoryException Unfit(Operator action, ValueKind kind)
    {
        // Looks the word up backwards through the table. Each operator needs an entry in Words, or
        // First fails with an exception of its own instead of a StoryException.
        var word = Words.First(pair => pair.Value == action).Key;
        return new StoryException(kind == ValueKind.None
            ? $"{word} needs a value and got none; did a function forget to return one?"
            : $"{word} can't be used with a value of kind {kind}");
    }

    /// <summary>
    /// The length is checked before the texts are joined, so a text that is too long is never
    /// built; exactly MaxLength letters still pass. Has compares letter by letter, with case, and
    /// finds an empty text in any text.
    /// </summary>
    private static InkValue ApplyToText(Operator action, string left, string right) => action switch
    {
        Operator.Add when left.Length + right.Length > Output.MaxLength => throw new StoryException("A text grows without end"),
        Operator.Add => left + right,
        Operator.Equal => left == right,
        Operator.NotEqual => left != right,
        Operator.Has => left.Contains(right, StringComparison.Ordinal),
        Operator.HasNot => !left.Contains(right, StringComparison.Ordinal),
        _ => throw Unfit(action, ValueKind.Text),
    };

    /// <summary>
    /// At least one side is a list. And and Or come first because they take both sides as truth
    /// values, even two lists. A whole number can only stand on the right: list - 2 shifts by -2,
    /// but 2 - list fails. The error names the kind that isn't a list.
    /// </summary>
    private static InkValue ApplyToList(Operator action, InkValue left, InkValue right) => action switch
    {
        Operator.And => left.AsBool() & right.AsBool(),
        Operator.Or => left.AsBool() | right.AsBool(),
        _ when left.Kind == right.Kind => Lists.Apply(action, left.List, right.List),
        Operator.Add when right.Kind == ValueKind.Int => Lists.Shift(left.List, right.Whole),
        Operator.Subtract when right.Kind == ValueKind.Int => Lists.Shift(left.List, -right.Whole),
        _ => throw Unfit(action, left.Kind == ValueKind.List ? right.Kind : left.Kind),
    };
}
