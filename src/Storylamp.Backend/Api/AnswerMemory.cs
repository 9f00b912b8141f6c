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

    private const int Capacity = 5000;

    private readonly Lock _lock = new();
    private readonly Dictionary<string, Entry> _answers = [];
    private readonly Queue<Entry> _order = new();

    /// <summary>Work that fails unexpectedly is forgotten, so that the next attempt does it anew.</summary>
    public (int Status, byte[] Json) GetOrMake(string form, Func<(int Status, byte[] Json)> make)
    {
        var entry = GetOrAdd(form, make);
        try
        {
            return entry.Answer.Value;
        }
        catch
        {
            lock (_lock)
                Forget(entry);
            throw;
        }
    }

    private Entry GetOrAdd(string form, Func<(int Status, byte[] Json)> make)
    {
        lock (_lock)
        {
            while (_order.TryPeek(out var oldest) && (_order.Count >= Capacity || clock.GetElapsedTime(oldest.Since) >= Lifetime))
                Forget(_order.Dequeue());
            if (_answers.TryGetValue(form, out var known))
                return known;
            var entry = new Entry(form, clock.GetTimestamp(), new Lazy<(int Status, byte[] Json)>(make));
            _answers.Add(form, entry);
            _order.Enqueue(entry);
            return entry;
        }
    }

    private void Forget(Entry entry)
    {
        if (_answers.GetValueOrDefault(entry.Form) == entry)
            _answers.Remove(entry.Form);
    }

    private sealed record Entry(string Form, long Since, Lazy<(int Status, byte[] Json)> Answer);
}
