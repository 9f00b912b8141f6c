/*
 * Keeps recent log lines and named values in memory and, when a handled exception comes in,
 * appends them and the exception to crashes.log as one entry. A single lock covers trail, keys and
 * file, so threads that log or report at once do not mix their entries.
 */
using System.Globalization;

namespace Storylamp.Game.Core;

/// <summary>Keeps crash reports as a file that the player can read and send.</summary>
public sealed class FileCrashReporter(string folder, TimeProvider clock) : ICrashReporter
{
    private const int TrailLength = 60;
    private const long LargestFile = 2_000_000;

    private readonly BoundedFile _file = new(Path.Combine(folder, "crashes.log"), LargestFile);
    private readonly Queue<string> _trail = new();
    private readonly SortedDictionary<string, string> _keys = new(StringComparer.Ordinal);
    private readonly Lock _lock = new();

    public void Log(string line)
    {
        lock (_lock)
        {
            _trail.Enqueue(line);
            // Each call adds one line, so dropping one is enough: the 61st pushes out the first.
            if (_trail.Count > TrailLength)
                _trail.Dequeue();
        }
    }

    public void ReportHandled(Exception exception)
    {
        lock (_lock)
        {
            var time = clock.GetUtcNow().ToString("u", CultureInfo.InvariantCulture);
            var keys = string.Join(", ", _keys.Select(pair => $"{pair.Key}={pair.Value}"));
            _file.Append($"{time} {keys}\n{string.Join('\n', _trail)}\n{exception}\n\n");
            // A line thus goes into one report, while the keys stay for later ones.
            _trail.Clear();
        }
    }

    public void Erase()
    {
        lock (_lock)
            _file.Erase();
    }

    public void SetUserId(string userId) => SetCustomKey("user", userId);

    public void SetCustomKey(string key, string value)
    {
        lock (_lock)
            _keys[key] = value;
    }
}
