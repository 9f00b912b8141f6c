namespace Storylamp.Ink.Compiled;

/// <summary>What one instruction of a story does. "Stack" means the stack of values being calculated with.</summary>
internal enum Op : byte
{
    /// <summary>Nothing.</summary>
    Skip,
    /// <summary>Counts the visit of the container that starts here.</summary>
    Enter,
    /// <summary>The inside of an empty container.</summary>
    Label,
    /// <summary>The end of content that nothing follows.</summary>
    RunOut,

    Text,
    /// <summary>A text that begins or ends with a line break.</summary>
    BreakingText,
    Newline,
    Glue,
    /// <summary>A tag as one piece, from older compilers.</summary>
    Tag,
    TagStart,
    TagEnd,

    /// <summary>Content becomes values on the stack, no longer output.</summary>
    Calculate,
    /// <summary>Content is output again.</summary>
    EndCalculate,
    TextStart,
    TextEnd,
    Value,
    ReadVariable,
    /// <summary>A variable itself, passed by reference.</summary>
    Reference,
    SetGlobal,
    SetLocal,
    Operator,
    Duplicate,
    Drop,
    Print,

    Divert,
    DivertToVariable,
    Tunnel,
    TunnelToVariable,
    Function,
    FunctionInVariable,
    ExternalFunction,
    ReturnFromTunnel,
    ReturnFromFunction,
    StartThread,
    Done,
    End,
    Choice,

    /// <summary>How often a container was visited.</summary>
    Visits,
    /// <summary>The same of a container that the stack names.</summary>
    ReadCount,
    /// <summary>How often the container of this instruction was visited before.</summary>
    EarlierVisits,
    TurnsSince,
    Turns,
    ChoiceCount,
    Shuffle,
    Random,
    SeedRandom,

    ListFromNumber,
    ListRange,
    ListRandom,
}
