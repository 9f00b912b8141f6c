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
    /// <summary>Content becomes values on the stack, no longer output.</summary>
    Calculate,
    /// <summary>Content is output again.</summary>
    EndCalculate,
    /// <summary>A value other than a text; nothing to see when it isn't calculated with.</summary>
    Value,

    // These print:
    Text,
    /// <summary>A text that begins or ends with a line break.</summary>
    BreakingText,
    Newline,
    Glue,
    /// <summary>A tag as one piece, from older compilers.</summary>
    Tag,
    TagStart,
    TagEnd,
    /// <summary>What is printed becomes one text on the stack.</summary>
    TextStart,
    TextEnd,
    /// <summary>Prints a value of the stack.</summary>
    Print,

    // These go elsewhere:
    Divert,
    DivertToVariable,
    Tunnel,
    TunnelToVariable,
    Function,
    FunctionInVariable,
    ReturnFromTunnel,
    ReturnFromFunction,
    StartThread,
    Done,
    End,
    /// <summary>The end of content that nothing follows.</summary>
    RunOut,

    ExternalFunction,
    Choice,

    // These calculate:
    ReadVariable,
    /// <summary>A variable itself, passed by reference.</summary>
    Reference,
    SetGlobal,
    SetLocal,
    Operator,
    Duplicate,
    Drop,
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
