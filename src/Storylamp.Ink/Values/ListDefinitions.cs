/*
 * Gives each declared item a story-wide rank, by which InkList sorts its items, and indexes all of
 * them by short and full name for lookup.
 */
namespace Storylamp.Ink;

/// <summary>All lists that a story declares.</summary>
internal sealed class ListDefinitions
{
    private readonly Dictionary<string, ListDefinition> _byName;
    private readonly Dictionary<string, ListItem> _items = [];

    public ListDefinitions(IEnumerable<ListDefinition> definitions)
    {
        _byName = definitions.ToDictionary(definition => definition.Name);
        var ranked = _byName.Values.SelectMany(definition => definition.Items)
            .OrderBy(item => item.Value).ThenBy(item => item.Origin.Name, StringComparer.InvariantCulture);
        var rank = 0;
        foreach (var item in ranked)
            item.Rank = rank++;
        foreach (var item in _byName.Values.SelectMany(definition => definition.Items))
        {
            // A short name that two lists share stays with the list that comes first; the other
            // item is then reached through its full name, written below.
            _items.TryAdd(item.Name, item);
            _items[item.FullName] = item;
        }
    }

    public ListDefinition? Find(string name) => _byName.GetValueOrDefault(name);

    /// <summary>An item by its name, with or without that of its list.</summary>
    public ListItem? FindItem(string name) => _items.GetValueOrDefault(name);
}
