namespace Storylamp.Ink;

/// <summary>A list as the story declares it: every item that it can hold.</summary>
internal sealed class ListDefinition
{
    private readonly Dictionary<string, ListItem> _byName = [];

    public ListDefinition(string name, IEnumerable<KeyValuePair<string, int>> items)
    {
        Name = name;
        foreach (var (item, value) in items)
            _byName[item] = new ListItem(this, item, value);
        Items = [.. _byName.Values];
        All = new InkList(Items, [this]);
    }

    public string Name { get; }

    /// <summary>All items, as declared.</summary>
    public ListItem[] Items { get; }

    public InkList All { get; }

    public ListItem? Find(string name) => _byName.GetValueOrDefault(name);

    public ListItem? Find(int value) => Array.Find(Items, item => item.Value == value);
}
