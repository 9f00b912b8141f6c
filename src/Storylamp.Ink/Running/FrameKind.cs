namespace Storylamp.Ink.Running;

/// <summary>What a call returns to.</summary>
internal enum FrameKind
{
    /// <summary>Nothing: the story itself.</summary>
    Story,
    Tunnel,
    Function,
    /// <summary>The game, which asked for a function's result.</summary>
    Game,
}
