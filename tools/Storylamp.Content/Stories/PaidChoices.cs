namespace Storylamp.Content.Stories;

/// <summary>
/// Finds out which paid choices of a chapter bring their player something to see: a picture, a person, a thing or a look
/// that nobody meets without them.
/// </summary>
/// <param name="seenBefore">What the chapters before have shown.</param>
public sealed class PaidChoices(IReadOnlySet<string> seenBefore)
{
    private readonly HashSet<string> _all = [];
    private readonly HashSet<string> _taken = [];

    /// <summary>For all that was seen, the choices that everybody who saw it had paid for.</summary>
    private readonly Dictionary<string, HashSet<string>> _tickets = [];

    public IEnumerable<string> Seen => _tickets.Keys;

    /// <summary>The texts of the choices that bring nothing of their own.</summary>
    public IEnumerable<string> WithoutPicture => _all.Where(choice => !_tickets.Values.Any(tickets => tickets.Contains(choice)));

    /// <summary>Begins the chapter anew with another player.</summary>
    public void Begin() => _taken.Clear();

    public void Offer(string choice)
    {
        if (ChoiceText.IsPaid(choice))
            _all.Add(choice);
    }

    public void Take(string choice)
    {
        if (ChoiceText.IsPaid(choice))
            _taken.Add(choice);
    }

    public void See(string thing)
    {
        if (seenBefore.Contains(thing))
            return;
        if (_tickets.TryGetValue(thing, out var tickets))
            tickets.IntersectWith(_taken);
        else
            _tickets.Add(thing, [.. _taken]);
    }
}
