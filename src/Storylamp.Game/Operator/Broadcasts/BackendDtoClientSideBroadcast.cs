namespace Storylamp.Game.Operator;

/// <summary>One thing that the operators tell the game: what kind, for how long, and the details as JSON text.</summary>
public sealed class BackendDtoClientSideBroadcast
{
    public string type = "";
    public string id = "";
    public string payload = "";

    /// <summary>Milliseconds since 1970, as text; read both with <see cref="BroadcastsExtensions.TryToGetData"/>.</summary>
    public string startDate = "";
    public string finishDate = "";

    private readonly HashSet<string> _toldSlips = [];

    /// <summary>What the log calls it.</summary>
    internal string Place => $"{type} \"{id}\"";

    /// <summary>Tells the operator of a mistake in it, once.</summary>
    internal void Tell(string slip)
    {
        if (_toldSlips.Add(slip))
            Ovrix.LogError(slip, BroadcastsProxy.LogsChannel);
    }

    public override string ToString() =>
        $"Broadcast [{type}]:\nid = {id}\nstart = {OrDash(startDate)}\nend = {OrDash(finishDate)}\npayload:\n{payload}";

    private static string OrDash(string date) => string.IsNullOrEmpty(date) ? "-" : date;
}
