namespace Storylamp.Game.Server;

/// <summary>
/// Tells in the log why no server answers. The game asks again and again meanwhile, so each reason is told once, until one does.
/// </summary>
public sealed class ServerTroubles
{
    private readonly HashSet<string> _told = [];

    public void Tell(string reason)
    {
        if (_told.Add(reason))
            Ovrix.LogWarning(reason);
    }

    /// <summary>Whether something has failed only since no server answers. The log says so already, and need not again.</summary>
    public bool Explain(Exception failure)
    {
        if (!NetworkException.IsNoAnswer(failure))
            return false;
        if (_told.Count == 0)
            Tell($"No server answers: {failure.Message}");
        return true;
    }

    /// <summary>A server has answered.</summary>
    public void End() => _told.Clear();
}
