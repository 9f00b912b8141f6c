namespace Storylamp.Ink;

/// <summary>A set of items from the lists that a story declares. It never changes.</summary>
public sealed class InkList : IEquatable<InkList>
{
    private readonly ListItem[] _items;
    private ListItem[]? _ordered;

    /// <param name="items">Each item once. Where values are equal, and for chances, their order counts.</param>
    /// <param name="emptyOrigins">The lists that an empty list belongs to; those of the items count if there are any.</param>
    internal InkList(ListItem[] items, ListDefinition[]? emptyOrigins = null)
    {
        _items = items;
        Origins = items.Length == 0 ? emptyOrigins ?? [] : Distinct(items);
    }

    internal static InkList Empty { get; } = new([]);

    /// <summary>The items, from the lowest value to the highest.</summary>
    public IReadOnlyList<ListItem> Items => Ordered;

    public int Count => _items.Length;

    public bool Contains(string name) => Array.Exists(_items, item => item.Name == name || item.FullName == name);

    /// <summary>The lists that the items come from, or came from before the list was emptied.</summary>
    internal ListDefinition[] Origins { get; }

    /// <summary>The items as they were put together.</summary>
    internal ListItem[] Raw => _items;

    internal ListItem? Lowest => _items.MinBy(item => item.Value);
    internal ListItem? Highest => _items.MaxBy(item => item.Value);

    private ListItem[] Ordered => _ordered ??= [.. _items.OrderBy(item => item.Rank)];

    internal static InkList Of(IEnumerable<ListItem> items, ListDefinition[]? emptyOrigins = null) =>
        new([.. items.Distinct()], emptyOrigins);

    internal static InkList Of(ListItem? item) => item is null ? Empty : new InkList([item]);

    internal bool ContainsAll(InkList others) => Array.TrueForAll(others._items, item => _items.AsSpan().Contains(item));

    public bool Equals(InkList? other) => other is not null && Count == other.Count && ContainsAll(other);

    public override bool Equals(object? obj) => Equals(obj as InkList);

    public override int GetHashCode() => _items.Aggregate(_items.Length, (hash, item) => hash ^ item.GetHashCode());

    /// <summary>The names of the items, as the story prints them.</summary>
    public override string ToString() => string.Join(", ", Ordered.Select(item => item.Name));

    private static ListDefinition[] Distinct(ListItem[] items) =>
        Array.TrueForAll(items, item => item.Origin == items[0].Origin)
            ? [items[0].Origin]
            : [.. items.Select(item => item.Origin).Distinct()];
}
