namespace Storylamp.Backend.Api;

/// <summary>
/// The latest answers by the form that asked. A game that lost an answer sends the same form again; it gets that answer,
/// and the work, such as handing out a purchase, is not done twice. Another player's form is another one, whatever its
/// request id.
/// </summary>
internal sealed class AnswerMemory(TimeProvider clock)
{
    /// <summary>Longer than a game goes on asking.</summary>
    private static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(10);

    /// <summary>In bytes; that is some hundred thousand answers to uploads.</summary>
    private const long Capacity = 64 * 1024 * 1024;

    /// <summary>What an entry takes besides its answer.</summary>
    private const int Overhead = 400;

    private readonly Lock _lock = new();
    private readonly Dictionary<string, Entry> _answers = [];
    private readonly Queue<Entry> _order = new();
    private long _size;

    /// <summary>Work that fails unexpectedly is forgotten, so that the next attempt does it anew.</summary>
    public async Task<Answer> GetOrMake(string form, Func<Task<Answer>> make)
    {
        var entry = GetOrAdd(form, make);
        try
        {
            var answer = await entry.Answer.Value;
            Grow(entry, Overhead + answer.Json.Length);
            return answer;
        }
        catch
        {
            lock (_lock)
                Forget(entry);
            throw;
        }
    }

    private Entry GetOrAdd(string form, Func<Task<Answer>> make)
    {
        lock (_lock)
        {
            while (_order.TryPeek(out var oldest) && (_size > Capacity || clock.GetElapsedTime(oldest.Since) >= Lifetime))
            {
                Forget(_order.Dequeue());
                _size -= oldest.Size;
            }
            if (_answers.TryGetValue(form, out var known))
                return known;
            var entry = new Entry(form, clock.GetTimestamp(), new Lazy<Task<Answer>>(make)) { Size = Overhead };
            _answers.Add(form, entry);
            _order.Enqueue(entry);
            _size += entry.Size;
            return entry;
        }
    }

    private void Grow(Entry entry, int size)
    {
        lock (_lock)
        {
            if (_answers.GetValueOrDefault(entry.Form) != entry)
                return;
            _size += size - entry.Size;
            entry.Size = size;
        }
    }

    private void Forget(Entry entry)
    {
        if (_answers.GetValueOrDefault(entry.Form) == entry)
            _answers.Remove(entry.Form);
    }

    private sealed record Entry(string Form, long Since, Lazy<Task<Answer>> Answer)
    {
        public int Size { get; set; }
    }
}
