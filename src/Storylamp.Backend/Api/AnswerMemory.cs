using System.Collections.Concurrent;

namespace Storylamp.Backend.Api;

/// <summary>
/// The latest answers by request id. A game that lost an answer sends the same form again; it gets that answer, and the
/// work, such as handing out a purchase, is not done twice.
/// </summary>
internal sealed class AnswerMemory
{
    private const int Capacity = 200;

    private readonly ConcurrentDictionary<string, Lazy<(int Status, byte[] Json)>> _answers = new();
    private readonly ConcurrentQueue<string> _order = new();

    /// <summary>Work that fails unexpectedly is forgotten, so that the next attempt does it anew.</summary>
    public (int Status, byte[] Json) GetOrMake(string path, string? requestId, Func<(int Status, byte[] Json)> make)
    {
        if (string.IsNullOrEmpty(requestId))
            return make();
        var key = path + "|" + requestId;
        var answer = _answers.GetOrAdd(key, _ =>
        {
            _order.Enqueue(key);
            return new Lazy<(int Status, byte[] Json)>(make);
        });
        while (_order.Count > Capacity && _order.TryDequeue(out var oldest))
            _answers.TryRemove(oldest, out _);
        try
        {
            return answer.Value;
        }
        catch
        {
            _answers.TryRemove(key, out _);
            throw;
        }
    }
}
