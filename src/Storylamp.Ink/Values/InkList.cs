namespace Storylamp.Ink;

/// <summary>A set of items from the lists that a story declares. It never changes.</summary>
public sealed class InkList : IEquatable<InkList>
{
    private readonly ListItem[] _items;

    /// <param name="items">Each item once, in the order of rank.</param>
    /// <param name="emptyOrigins">The lists that an empty list belongs to; those of the items count if there are any.</param>
    internal InkList(ListItem[] items, ListDefinition[]? emptyOrigins = null)
    {
        _items = items;
        Origins = items.Length == 0 ? emptyOrigins ?? [] : Distinct(items);
    }

    internal static InkList Empty { get; } = new([]);

    /// <summary>The items, from the lowest value to the highest.</summary>
    public IReadOnlyList<ListItem> Items => _items;

    public int Count => _items.Length;

    public bool Contains(string name) => Array.Exists(_items, item => item.Name == name || item.FullName == name);

    /// <summary>The lists that the items come from, or came from before the list was emptied.</summary>
    internal ListDefinition[] Origins { get; }

    internal ReadOnlySpan<ListItem> Span => _items;
    internal ListItem? First => _items.Length == 0 ? null : _items[0];
    internal ListItem? Last => _items.Length == 0 ? null : _items[^1];
    internal bool IsTrue => _items.Length > 0;

    /// <summary>A list of any items, in any order.</summary>
    internal static InkList Of(IEnumerable<ListItem> items, ListDefinition[]? emptyOrigins = null) =>
        new([.. items.Distinct().OrderBy(item => item.Rank)], emptyOrigins);

    internal static InkList Of(ListItem? item) => item is null ? Empty : new InkList([item]);

    public bool Equals(InkList? other) => other is not null && _items.AsSpan().SequenceEqual(other._items);

    public override bool Equals(object? obj) => Equals(obj as InkList);

    public override int GetHashCode() => _items.Aggregate(_items.Length, HashCode.Combine);

    /// <summary>The names of the items, as the story prints them.</summary>
    public override string ToString() => string.Join(", ", _items.Select(item => item.Name));

    private static ListDefinition[] Distinct(ListItem[] items) =>
        Array.TrueForAll(items, item => item.Origin == items[0].Origin)
            ? [items[0].Origin]
            : [.. items.Select(item => item.Origin).Distinct()];
}
