using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Storylamp.Engine.Records;

/// <summary>
/// Takes out of a record what is wrong in it: an entry leaves its list, and a field that may be null becomes so. Where neither
/// can be, what holds the mistake is wrong itself. In a list whose entries may be null, the others keep their places.
/// </summary>
/// <param name="tell">Told of each mistake, with its place: "shop.offers[2]: ...".</param>
public sealed class RecordCheck(Action<string> tell)
{
    /// <summary>Nobody means more than this, whatever the number is for: it has some zeros too many.</summary>
    private const double MostMeant = 1_000_000;

    private static readonly ConcurrentDictionary<Type, IReadOnlyList<RecordField>> CheckedFields = [];

    private static readonly JsonDocumentOptions ByHand = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    /// <summary>The places of what was taken out of the text before it was read.</summary>
    private readonly List<string> _leftOut = [];

    private bool _isAllByHand;
    private bool _tellsDoubts;
    private int _toldLines;

    public static bool IsFine(ICheckedRecord record) => Array.TrueForAll(FindAllSlips(record), slip => slip == null);

    /// <summary>Reads what somebody wrote by hand; null when nothing of it can be used.</summary>
    /// <param name="json">The text.</param>
    /// <param name="place">What the text is called.</param>
    public T? Read<T>(string json, string place) where T : class? => Read(json, place, typeof(T)) as T;

    /// <summary>Tells all that is wrong in such a text, also doubts and the names that mean nothing, which reading passes over.</summary>
    /// <returns>What could be read of it.</returns>
    public object? CheckAll(string json, string place, Type type)
    {
        _tellsDoubts = true;
        return Read(json, place, type);
    }

    private object? Read(string json, string place, Type type)
    {
        _isAllByHand = true;
        _leftOut.Clear();
        for (var rest = LeaveOutUnsold(json, place, type); rest != null;)
        {
            try
            {
                if (RecordJson.Read(rest, type) is { } record)
                    return record is IList list ? CheckList(list, place, keepsPlaces: false) : Check(record, place) ? record : null;
                tell($"{place}: here is nothing");
                return null;
            }
            catch (JsonException exception)
            {
                var wrong = place + exception.Path?.TrimStart('$');
                var reason = exception.Message.Contains("System.String") ? "here belongs a text, in quotes" : "this cannot be read as what belongs here";
                tell($"{wrong}: {reason}");
                rest = LeaveOut(wrong, rest, place, type);
            }
        }
        return null;
    }

    /// <summary>The text without what is sold and holds a name that means nothing; null when nothing is left.</summary>
    private string? LeaveOutUnsold(string json, string place, Type type)
    {
        var unsold = new List<string>();
        try
        {
            using var document = JsonDocument.Parse(json, ByHand);
            CheckNames(document.RootElement, type, place, sold: null, unsold);
        }
        catch (JsonException)
        {
            // Reading tells of that.
        }
        var rest = json;
        foreach (var wrong in unsold)
        {
            if (rest != null && !_leftOut.Exists(left => IsAround(left, wrong)))
                rest = LeaveOut(wrong, rest, place, type);
        }
        return rest;
    }

    /// <param name="json">What stands there.</param>
    /// <param name="type">What belongs there.</param>
    /// <param name="place">Where it is.</param>
    /// <param name="sold">The place of what is sold with it.</param>
    /// <param name="unsold">Gets the places of what cannot be sold.</param>
    private void CheckNames(JsonElement json, Type type, string place, string? sold, List<string> unsold)
    {
        if (type.IsValueType || type == typeof(string))
            return;
        if (EntryOf(type) is { } form)
        {
            for (var i = 0; json.ValueKind == JsonValueKind.Array && i < json.GetArrayLength(); i++)
                CheckNames(json[i], form, $"{place}[{i}]", sold, unsold);
        }
        else if (json.ValueKind == JsonValueKind.Object)
        {
            sold = typeof(ISoldRecord).IsAssignableFrom(type) ? place : sold;
            var fields = FieldsOf(type).ToDictionary(field => field.Name, field => field.Type);
            foreach (var member in json.EnumerateObject())
            {
                var inside = $"{place}.{member.Name}";
                if (fields.TryGetValue(member.Name, out var inner))
                {
                    CheckNames(member.Value, inner, inside, sold, unsold);
                }
                else if (sold != null)
                {
                    tell($"{inside}: there is no such setting, and what it belongs to is not sold until that is right");
                    unsold.Add(sold);
                }
                else if (_tellsDoubts)
                {
                    tell($"{inside}: there is no such setting");
                }
            }
        }
    }

    /// <summary>The text without the smallest thing around a mistake that can be missing; null when there is none.</summary>
    private string? LeaveOut(string wrong, string json, string place, Type type)
    {
        try
        {
            var root = JsonNode.Parse(json, documentOptions: ByHand);
            if (FindAround(wrong, root, type, place) is not var (node, left))
                return null;
            if (node.Parent is JsonArray list)
                list[node.GetElementIndex()] = null;
            else
                node.Parent!.AsObject()[node.GetPropertyName()] = null;
            _leftOut.Add(left);
            return root!.ToJsonString();
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException)
        {
            // Nobody knows where the text of an entry ends, or which of two with one name is meant.
            return null;
        }
    }

    private static (JsonNode Node, string Place)? FindAround(string wrong, JsonNode? json, Type type, string place)
    {
        if (json is JsonArray list && EntryOf(type) is { } form)
        {
            for (var i = 0; i < list.Count; i++)
            {
                var inside = $"{place}[{i}]";
                if (list[i] is { } entry && IsAround(inside, wrong))
                    return FindAround(wrong, entry, form, inside) ?? (entry, inside);
            }
        }
        else if (json is JsonObject record)
        {
            foreach (var field in CheckedFieldsOf(type))
            {
                var inside = $"{place}.{field.Name}";
                if (IsAround(inside, wrong) && record[field.Name] is { } value)
                    return FindAround(wrong, value, field.Type, inside) ?? (field.MayBeNull ? (value, inside) : null);
            }
        }
        return null;
    }

    /// <summary>Whether a place is the other one, or holds it.</summary>
    private static bool IsAround(string place, string other) =>
        other.StartsWith(place, StringComparison.Ordinal) && (other.Length == place.Length || other[place.Length] is '.' or '[');

    private static Type? EntryOf(Type list) => list.GetElementType() ?? list.GenericTypeArguments.FirstOrDefault();

    /// <summary>False when the record itself is wrong.</summary>
    public bool Check(object record, string place = "")
    {
        var (slips, toldBefore) = (FindSlips(record), _toldLines);
        var isFine = true;
        foreach (var field in CheckedFieldsOf(record.GetType()))
        {
            var (value, inside) = (field.Get(record), $"{place}.{field.Name}");
            if (value is IList list)
                field.Set(record, CheckList(list, inside, keepsPlaces: field.MayHoldNull));
            else if (value == null || Check(value, inside))
                continue;
            else if (field.MayBeNull)
                field.Set(record, null);
            else
                isFine = false;
        }
        // What is wrong only since an entry has left is no mistake of its own: that entry's was told.
        var slipsLeft = FindSlips(record);
        var hasGap = _leftOut.Exists(left => IsAround(place, left));
        foreach (var (slip, _) in slips.Zip(slipsLeft).Where(pair => !hasGap && pair is { First: not null, Second: not null }))
            Tell(place, slip!);
        isFine &= Array.TrueForAll(slipsLeft, slip => slip == null);
        // A doubt may come from what was told of an entry, so it waits until that is right.
        foreach (var doubt in _tellsDoubts && isFine && !hasGap && _toldLines == toldBefore ? FindDoubts(record) : [])
            Tell(place, doubt);
        return isFine;
    }

    private void Tell(string place, string mistake)
    {
        _toldLines++;
        tell($"{place}: {mistake}");
    }

    private string?[] FindSlips(object record)
    {
        var slips = _isAllByHand || record is ICheckedRecord ? FindAllSlips(record) : [];
        return _isAllByHand && record is ICheckedRecord written && Array.TrueForAll(slips, slip => slip == null) ? [written.FindOverprice()] : slips;
    }

    /// <summary>In the order of the rules; null where one is kept.</summary>
    private static string?[] FindAllSlips(object record)
    {
        string?[] slips = [.. (record as ICheckedRecord)?.FindSlips() ?? []];
        return Array.Exists(slips, slip => slip != null)
            ? slips
            : [.. FindNumbers(record, (number, _) => Math.Abs(number) > MostMeant, "cannot be meant")];
    }

    private static IEnumerable<string> FindDoubts(object record)
    {
        var doubts = (record as ICheckedRecord)?.FindDoubts().OfType<string>().ToList() ?? [];
        var mayBeNegative = (record as ICheckedRecord)?.MayBeNegative ?? [];
        return doubts.Count > 0
            ? doubts
            : FindNumbers(record, (number, name) => number < 0 && !mayBeNegative.Contains(name), "is less than nothing").OfType<string>();
    }

    /// <summary>Looks at the numbers of the record and of all in it that is not checked by itself. A long one is an instant.</summary>
    private static IEnumerable<string?> FindNumbers(object record, Func<double, string, bool> isWrong, string slip) =>
        FieldsOf(record.GetType()).Except(CheckedFieldsOf(record.GetType())).SelectMany(field => NumbersOf(field.Get(record), field.Name))
            .Select(number => isWrong(Convert.ToDouble(number.Value, CultureInfo.InvariantCulture), number.Name)
                ? FormattableString.Invariant($"{number.Value} {slip} ({number.Name})")
                : null);

    private static IEnumerable<(object Value, string Name)> NumbersOf(object? value, string name) => value switch
    {
        int or float or double => [(value, name)],
        IList list => list.Cast<object?>().SelectMany(entry => NumbersOf(entry, name)),
        null or string or ValueType or ICheckedRecord => [],
        _ => FieldsOf(value.GetType()).SelectMany(field => NumbersOf(field.Get(value), field.Name)),
    };

    private IList CheckList(IList list, string place, bool keepsPlaces)
    {
        for (int i = 0, written = 0; i < list.Count; i++, written++)
        {
            // Who wrote it counts those as well that were left out of the text.
            while (!keepsPlaces && _leftOut.Contains($"{place}[{written}]"))
                written++;
            if (list[i] is { } entry && !Check(entry, $"{place}[{written}]"))
                list[i] = null;
        }
        return keepsPlaces ? list : (IList)RecordJson.WithoutGaps(list);
    }

    private static IReadOnlyList<RecordField> FieldsOf(Type type) => RecordForms.Of(type)?.Fields ?? [];

    private static IReadOnlyList<RecordField> CheckedFieldsOf(Type type) =>
        CheckedFields.GetOrAdd(type, _ => [.. FieldsOf(type).Where(field => HoldsChecked(field.Type, []))]);

    /// <summary>Whether there is anything in such a value that can tell its mistakes.</summary>
    private static bool HoldsChecked(Type type, HashSet<Type> seen)
    {
        if (type.IsValueType || type == typeof(string) || !seen.Add(type))
            return false;
        if (typeof(IList).IsAssignableFrom(type))
            return EntryOf(type) is { } entry && HoldsChecked(entry, seen);
        return typeof(ICheckedRecord).IsAssignableFrom(type) || FieldsOf(type).Any(field => HoldsChecked(field.Type, seen));
    }
}
