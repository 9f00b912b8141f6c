namespace Storylamp.Ink;

/// <summary>One of the items that a list of the story can hold.</summary>
public sealed class ListItem
{
    internal ListItem(ListDefinition origin, string name, int value)
    {
        Origin = origin;
        Name = name;
        Value = value;
    }

    public string Name { get; }
    public int Value { get; }
    internal ListDefinition Origin { get; }

    /// <summary>The name with that of its list, such as "Mood.happy".</summary>
    public string FullName => $"{Origin.Name}.{Name}";

    /// <summary>The place among all items of the story: by value, then by list.</summary>
    internal int Rank { get; set; }

    public override string ToString() => Name;
}
