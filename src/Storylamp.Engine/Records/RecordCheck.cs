using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;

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

    private bool _isAllByHand;
    private bool _tellsDoubts;

    public static bool IsFine(ICheckedRecord record) => FindSlips(record).Count == 0;

    /// <summary>Reads what somebody wrote by hand; null when nothing of it can be used.</summary>
    /// <param name="json">The text.</param>
    /// <param name="place">What the text is called.</param>
    public T? Read<T>(string json, string place) => Read(json, place, typeof(T)) is T record ? record : default;

    /// <summary>Tells all that is wrong in such a text, also doubts and the names that mean nothing, which reading passes over.</summary>
    /// <returns>What could be read of it.</returns>
    public object? CheckAll(string json, string place, Type type)
    {
        _tellsDoubts = true;
        try
        {
            using var document = JsonDocument.Parse(json, new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });
            CheckNames(document.RootElement, type, place);
        }
        catch (JsonException)
        {
            // Reading tells of that.
        }
        return Read(json, place, type);
    }

    private object? Read(string json, string place, Type type)
    {
        _isAllByHand = true;
        try
        {
            if (RecordJson.Read(json, type) is { } record)
                return record is IList list ? CheckList(list, place, keepsPlaces: false) : Check(record, place) ? record : null;
            tell($"{place}: here is nothing");
        }
        catch (JsonException exception)
        {
            var reason = exception.Message.Contains("System.String") ? "here belongs a text, in quotes" : "this cannot be read as what belongs here";
            tell($"{place}{exception.Path?.TrimStart('$')}: {reason}");
        }
        return null;
    }

    private void CheckNames(JsonElement json, Type type, string place)
    {
        if (type.IsValueType || type == typeof(string))
            return;
        if (EntryOf(type) is { } form)
        {
            for (var i = 0; json.ValueKind == JsonValueKind.Array && i < json.GetArrayLength(); i++)
                CheckNames(json[i], form, $"{place}[{i}]");
        }
        else if (json.ValueKind == JsonValueKind.Object)
        {
            var fields = FieldsOf(type).ToDictionary(field => field.Name, field => field.Type);
            foreach (var member in json.EnumerateObject())
            {
                var inside = $"{place}.{member.Name}";
                if (fields.TryGetValue(member.Name, out var inner))
                    CheckNames(member.Value, inner, inside);
                else
                    tell($"{inside}: there is no such setting");
            }
        }
    }

    private static Type? EntryOf(Type list) => list.GetElementType() ?? list.GenericTypeArguments.FirstOrDefault();

    /// <summary>False when the record itself is wrong.</summary>
    public bool Check(object record, string place = "")
    {
        var isFine = true;
        foreach (var field in CheckedFields.GetOrAdd(record.GetType(), FindCheckedFields))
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
        foreach (var slip in _isAllByHand || record is ICheckedRecord ? FindSlips(record) : [])
        {
            tell($"{place}: {slip}");
            isFine = false;
        }
        foreach (var doubt in isFine && _tellsDoubts ? (record as ICheckedRecord)?.FindDoubts().OfType<string>() ?? [] : [])
            tell($"{place}: {doubt}");
        return isFine;
    }

    private static List<string> FindSlips(object record)
    {
        var slips = (record as ICheckedRecord)?.FindSlips().OfType<string>().ToList() ?? [];
        return slips.Count > 0 ? slips : [.. FindWildNumbers(record)];
    }

    /// <summary>Those of the record and of all in it that is not checked by itself. A long one is an instant.</summary>
    private static IEnumerable<string> FindWildNumbers(object record) =>
        FieldsOf(record.GetType()).SelectMany(field => FindWildNumbers(field.Get(record), field.Name));

    private static IEnumerable<string> FindWildNumbers(object? value, string name) => value switch
    {
        int or float or double => Math.Abs(Convert.ToDouble(value, CultureInfo.InvariantCulture)) <= MostMeant
            ? [] : [FormattableString.Invariant($"{value} cannot be meant ({name})")],
        IList list => list.Cast<object?>().SelectMany(entry => FindWildNumbers(entry, name)),
        null or string or ValueType or ICheckedRecord => [],
        _ => FindWildNumbers(value),
    };

    private IList CheckList(IList list, string place, bool keepsPlaces)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is { } entry && !Check(entry, $"{place}[{i}]"))
                list[i] = null;
        }
        return keepsPlaces ? list : (IList)RecordJson.WithoutGaps(list);
    }

    private static IReadOnlyList<RecordField> FieldsOf(Type type) => RecordForms.Of(type)?.Fields ?? [];

    private static List<RecordField> FindCheckedFields(Type type) =>
        [.. FieldsOf(type).Where(field => HoldsChecked(field.Type, []))];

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
