namespace Storylamp.Game.Platform;

/// <summary>How far the start of the publisher's services has come.</summary>
public enum ServicesState
{
    None,
    Running,
    Done,
    Failed,
}
