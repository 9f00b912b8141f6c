namespace Storylamp.Ink.Running;

/// <summary>A calculation with one or two values.</summary>
internal enum Operator
{
    Negate,
    Not,
    Floor,
    Ceiling,
    ToInt,
    ToFloat,
    ListMin,
    ListMax,
    ListAll,
    ListCount,
    ListValue,
    ListInvert,

    /// <summary>The first one that takes two values.</summary>
    Add,
    Subtract,
    Multiply,
    Divide,
    Remainder,
    Power,
    Min,
    Max,
    Equal,
    NotEqual,
    Less,
    LessOrEqual,
    Greater,
    GreaterOrEqual,
    And,
    Or,
    Has,
    HasNot,
    Intersect,
}
