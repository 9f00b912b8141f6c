using System.Text;

namespace Storylamp.Game.Core;

/// <summary>What the standard queries lack.</summary>
public static class CollectionExtensions
{
    public static bool IsNullOrEmpty<T>(this IEnumerable<T>? collection) => collection == null || !collection.Any();

    public static bool TryGetFirst<T>(this IEnumerable<T> collection, Func<T, bool> predicate, out T? result)
    {
        foreach (var element in collection)
        {
            if (!predicate(element))
                continue;
            result = element;
            return true;
        }
        result = default;
        return false;
    }

    /// <summary>True when the element was added, false when the list had it already.</summary>
    public static bool AddIfNotPresent<T>(this IList<T> list, T element)
    {
        if (list.Contains(element))
            return false;
        list.Add(element);
        return true;
    }

    /// <summary>For each place whether it is set in one of them; the longer one has more places.</summary>
    public static bool[] Or(this bool[] flags, bool[] others) =>
        [.. Enumerable.Range(0, Math.Max(flags.Length, others.Length)).Select(i => flags.ElementAtOrDefault(i) || others.ElementAtOrDefault(i))];

    public static List<T> AppendNotNull<T>(this List<T> list, T? element) where T : class
    {
        if (element != null)
            list.Add(element);
        return list;
    }

    /// <summary>Puts the elements for which the predicate holds before the others; within each group the order stays.</summary>
    public static List<T> SortBy<T>(this List<T> list, Func<T, bool> predicate)
    {
        var sorted = list.OrderByDescending(predicate).ToList();
        list.Clear();
        list.AddRange(sorted);
        return list;
    }

    /// <summary>Both together; where both have a key, the other one's value holds.</summary>
    public static Dictionary<TKey, TValue> MergeWith<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue> origin, IReadOnlyDictionary<TKey, TValue> other) where TKey : notnull
    {
        var merged = new Dictionary<TKey, TValue>(origin);
        foreach (var (key, value) in other)
            merged[key] = value;
        return merged;
    }

    /// <summary>What the compared one adds or changes. What it lacks is not told.</summary>
    public static Dictionary<TKey, TValue> CompareWith<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue> origin, IReadOnlyDictionary<TKey, TValue> compared) where TKey : notnull =>
        compared
            .Where(pair => !origin.TryGetValue(pair.Key, out var value) || !EqualityComparer<TValue>.Default.Equals(value, pair.Value))
            .ToDictionary(pair => pair.Key, pair => pair.Value);

    public static bool ContainsIgnoreCase(this IEnumerable<string> collection, string element) =>
        collection.Contains(element, StringComparer.InvariantCultureIgnoreCase);

    /// <summary>The texts that are not excluded, ignoring case; repeats stay.</summary>
    public static List<string>? ExceptIgnoreCase(this IEnumerable<string>? texts, IReadOnlyCollection<string>? excluded) =>
        texts == null || excluded == null ? null : texts.Where(text => !excluded.ContainsIgnoreCase(text)).ToList();

    public static string Base64Encode(this string plainText) => Convert.ToBase64String(Encoding.UTF8.GetBytes(plainText));

    public static string Base64Decode(this string base64EncodedData) =>
        Encoding.UTF8.GetString(Convert.FromBase64String(base64EncodedData));

    public static bool IsGreaterThanOrEqual(this Version version, Version baseVersion) => version >= baseVersion;
}
