using System.Globalization;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

/// <summary>What happened in the game, event by event: a file with a JSON object a line, and the last ones at hand.</summary>
public sealed class EventLog(string folder, TimeProvider clock)
{
    private const long LargestFile = 5_000_000;
    private const int RecentEvents = 50;

    private readonly BoundedFile _file = new(System.IO.Path.Combine(folder, "events.jsonl"), LargestFile);
    private readonly Queue<LoggedEvent> _recent = new();

    public string Path => _file.Path;

    /// <summary>The last events of this run, the oldest first.</summary>
    public IReadOnlyCollection<LoggedEvent> Recent => _recent;

    /// <summary>Counts the events of this run.</summary>
    public int Count { get; private set; }

    public void Add(
        string service, string name, IEnumerable<KeyValuePair<string, object?>> parameters,
        IEnumerable<KeyValuePair<string, string?>>? user = null)
    {
        var entry = new LoggedEvent
        {
            time = clock.GetUtcNow().ToString("yyyy-MM-ddTHH:mm:ss.fffZ", CultureInfo.InvariantCulture),
            service = service,
            name = name,
            parameters = new Dictionary<string, object?>(parameters),
            user = new Dictionary<string, string?>(user ?? []),
        };
        _file.Append(RecordJson.Write(entry) + "\n");
        Count++;
        _recent.Enqueue(entry);
        if (_recent.Count > RecentEvents)
            _recent.Dequeue();
    }

    public void Clear()
    {
        _file.Delete();
        _recent.Clear();
    }

    /// <summary>Deletes the events for good: what happens from now on is at hand, but not in the file.</summary>
    public void Erase()
    {
        _file.Erase();
        _recent.Clear();
    }
}
