/*
 * Defines what operators mean for lists, seen as sets of items that each have a value and an
 * origin, the definition they come from. The two Apply methods choose by operator, for one list or
 * two, and refuse operators that don't fit. Some results are passed the left list's origins as
 * well as their items, since All works from origins rather than from items.
 */
namespace Storylamp.Ink.Running;

/// <summary>The operators on lists.</summary>
internal static class Lists
{
    public static InkValue Apply(Operator action, InkList list) => action switch
    {
        Operator.Not => list.Count == 0 ? 1 : 0,
        Operator.ListMin => InkList.Of(list.Lowest),
        Operator.ListMax => InkList.Of(list.Highest),
        Operator.ListAll => All(list),
        Operator.ListInvert => InkList.Of(All(list).Raw.Except(list.Raw)),
        Operator.ListCount => list.Count,
        Operator.ListValue => list.Highest?.Value ?? 0,
        _ => throw Operators.Unfit(action, ValueKind.List),
    };

    public static InkValue Apply(Operator action, InkList left, InkList right) => action switch
    {
        Operator.Add => InkList.Of(left.Raw.Union(right.Raw), left.Origins),
        Operator.Subtract => Without(left, right),
        Operator.Intersect => InkList.Of(left.Raw.Intersect(right.Raw)),
        Operator.Has => HasAll(left, right),
        Operator.HasNot => !HasAll(left, right),
        Operator.Equal => left.Equals(right),
        Operator.NotEqual => !left.Equals(right),
        Operator.Less => IsAbove(right, left),
        Operator.LessOrEqual => IsAtLeast(right, left),
        Operator.Greater => IsAbove(left, right),
        Operator.GreaterOrEqual => IsAtLeast(left, right),
        _ => throw Operators.Unfit(action, ValueKind.List),
    };

    /// <summary>Moves every item on to the one whose value is higher by a number; items without such a neighbour drop out.</summary>
    public static InkList Shift(InkList list, int by) =>
        InkList.Of(list.Raw.Select(item => item.Origin.Find(item.Value + by)).OfType<ListItem>());

    /// <summary>The items between two bounds, each a value or a list whose outermost item counts.</summary>
    public static InkList Range(InkList list, InkValue from, InkValue to)
    {
        if (list.Count == 0)
            return InkList.Empty;
        // An empty list as a bound sets no limit on its side.
        var lowest = from.Kind == ValueKind.List ? from.List.Lowest?.Value ?? int.MinValue : from.AsInt();
        var highest = to.Kind == ValueKind.List ? to.List.Highest?.Value ?? int.MaxValue : to.AsInt();
        return InkList.Of(list.Items.Where(item => item.Value >= lowest && item.Value <= highest), list.Origins);
    }

    /// <summary>
    /// A list with one origin uses that origin's ready-made full list; otherwise the items of all
    /// origins are joined.
    /// </summary>
    private static InkList All(InkList list) =>
        list.Origins is [var origin] ? origin.All : InkList.Of(list.Origins.SelectMany(origin => origin.Items));

    private static InkList Without(InkList list, InkList others) => InkList.Of(list.Raw.Except(others.Raw), list.Origins);

    /// <summary>
    /// An empty list on either side makes this false, so HasNot is then true.
    /// </summary>
    private static bool HasAll(InkList list, InkList others) => list.Count > 0 && others.Count > 0 && list.ContainsAll(others);

    /// <summary>
    /// Even the lowest item on the left must exceed the highest on the right: values 3 and 4 are
    /// above 1 and 2, but 2 and 4 are not. An empty left list is above nothing, and any other is
    /// above an empty one.
    /// </summary>
    private static bool IsAbove(InkList left, InkList right) =>
        left.Lowest is { } lowest && (right.Highest is not { } highest || lowest.Value > highest.Value);

    /// <summary>
    /// Compares lowest with lowest and highest with highest, so 2 and 4 are at least 1 and 3
    /// without being above them. With an empty left list this is false, even against another empty
    /// list.
    /// </summary>
    private static bool IsAtLeast(InkList left, InkList right) =>
        left.Lowest is { } lowest
        && (right.Lowest is not { } other || (lowest.Value >= other.Value && left.Highest!.Value >= right.Highest!.Value));
}
