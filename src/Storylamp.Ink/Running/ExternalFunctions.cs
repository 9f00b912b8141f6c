using System.Diagnostics.CodeAnalysis;

namespace Storylamp.Ink.Running;

/// <summary>The functions that the game offers to a story.</summary>
internal sealed class ExternalFunctions
{
    private readonly Dictionary<string, Entry> _entries = [];

    public void Bind(string name, Func<InkValue[], InkValue> function, bool isSafeAhead) => _entries[name] = new Entry(function, isSafeAhead);

    public bool TryFind(string name, [NotNullWhen(true)] out Entry? function) => _entries.TryGetValue(name, out function);

    /// <param name="IsSafeAhead">Whether it may be called before the line before it was shown.</param>
    public sealed record Entry(Func<InkValue[], InkValue> Call, bool IsSafeAhead);
}
