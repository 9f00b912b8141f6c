namespace Storylamp.Ink;

/// <summary>What an <see cref="InkValue"/> holds.</summary>
/// <remarks>The order from Bool to Target is the order in which operands widen to a common kind.</remarks>
public enum ValueKind : byte
{
    /// <summary>Nothing, as a function without a result returns.</summary>
    None,
    Bool,
    Int,
    Float,
    List,
    Text,
    /// <summary>A place in the story that can be diverted to.</summary>
    Target,
    /// <summary>A variable passed by reference; never seen outside a running story.</summary>
    Reference,
    /// <summary>A tag on its way to a choice; never seen outside a running story.</summary>
    Tag,
}
