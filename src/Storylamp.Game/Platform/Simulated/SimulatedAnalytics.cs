namespace Storylamp.Game.Platform;

/// <summary>Writes everything into the event log, and tells nobody else.</summary>
internal sealed class SimulatedAnalytics(EventLog log) : IAnalyticsService
{
    private readonly OrderedDictionary<string, string?> _user = [];

    public void SetUserProperty(string key, string? value) => _user[key] = value;

    public void LogEvent(string name, IReadOnlyDictionary<string, object?> parameters) =>
        log.Add("analytics", name, parameters, _user);
}
