namespace Storylamp.Ink.Running;

/// <summary>The operators on lists.</summary>
internal static class Lists
{
    public static InkValue Apply(Operator action, InkList list) => action switch
    {
        Operator.Not => list.Count == 0 ? 1 : 0,
        Operator.ListMin => InkList.Of(list.First),
        Operator.ListMax => InkList.Of(list.Last),
        Operator.ListAll => All(list),
        Operator.ListInvert => Without(All(list), list),
        Operator.ListCount => list.Count,
        Operator.ListValue => list.Last?.Value ?? 0,
        _ => throw Operators.Unfit(action, ValueKind.List),
    };

    public static InkValue Apply(Operator action, InkList left, InkList right) => action switch
    {
        Operator.Add => InkList.Of([.. left.Items, .. right.Items], [.. left.Origins, .. right.Origins]),
        Operator.Subtract => Without(left, right),
        Operator.Intersect => InkList.Of(left.Items.Intersect(right.Items)),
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
        InkList.Of(list.Items.Select(item => item.Origin.Find(item.Value + by)).OfType<ListItem>(), list.Origins);

    /// <summary>The items between two bounds, each a value or a list whose outermost item counts.</summary>
    public static InkList Range(InkList list, InkValue from, InkValue to)
    {
        var lowest = from.Kind == ValueKind.List ? from.List.First?.Value ?? int.MinValue : from.AsInt();
        var highest = to.Kind == ValueKind.List ? to.List.Last?.Value ?? int.MaxValue : to.AsInt();
        return InkList.Of(list.Items.Where(item => item.Value >= lowest && item.Value <= highest), list.Origins);
    }

    private static InkList All(InkList list) =>
        list.Origins is [var origin] ? origin.All : InkList.Of(list.Origins.SelectMany(origin => origin.Items));

    private static InkList Without(InkList list, InkList others) => InkList.Of(list.Items.Except(others.Items), list.Origins);

    private static bool HasAll(InkList list, InkList others)
    {
        if (list.Count == 0 || others.Count == 0)
            return false;
        foreach (var item in others.Span)
            if (!list.Span.Contains(item))
                return false;
        return true;
    }

    private static bool IsAbove(InkList left, InkList right) =>
        left.First is { } first && (right.Last is not { } last || first.Value > last.Value);

    private static bool IsAtLeast(InkList left, InkList right) =>
        left.First is { } first && (right.First is not { } other || (first.Value >= other.Value && left.Last!.Value >= right.Last!.Value));
}
