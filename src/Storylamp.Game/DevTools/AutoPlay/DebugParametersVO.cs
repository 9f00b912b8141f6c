namespace Storylamp.Game.DevTools;

/// <summary>What a developer has switched for this run; nothing of it is stored.</summary>
public sealed class DebugParametersVO
{
    /// <summary>Whether the story goes on by itself.</summary>
    public bool autoContinue;

    /// <summary>Whether content came with the program, so that it can do without a server's.</summary>
    public bool localBundlesExist;
}
