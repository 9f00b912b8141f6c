using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Sync;

/// <summary>Turns the marked fields of records into texts by key, and back.</summary>
public static class SaveStateDataConverter
{
    public static readonly CultureInfo FormatCulture = CultureInfo.GetCultureInfo("en-US");

    private static readonly ConcurrentDictionary<Type, (string Key, FieldInfo Field)[]> Known = new();

    /// <summary>The keys of a record in the order of its fields, with the fields.</summary>
    public static IReadOnlyList<(string Key, FieldInfo Field)> FieldsOf(Type record) => Known.GetOrAdd(record, FindFields);

    /// <summary>A field that holds nothing gives no entry.</summary>
    public static SyncPublicPlayerState ConvertDataObjectsToDictionary(params IEnumerable<object?> records)
    {
        var state = new SyncPublicPlayerState();
        foreach (var record in records.OfType<object>())
        {
            (record as IRecordHooks)?.BeforeWriting();
            foreach (var (key, field) in FieldsOf(record.GetType()))
            {
                if (field.GetValue(record) is { } value)
                    state.Add(key, SerializeValue(value));
            }
        }
        return state;
    }

    /// <summary>Fills fresh records. What the state does not have stays as it is there.</summary>
    /// <exception cref="FormatException">A value cannot be read; the records are of no use then.</exception>
    public static void ConvertDictionaryAndWriteToDataObjects(
        IReadOnlyDictionary<string, string> state, params IEnumerable<object> records)
    {
        foreach (var record in records)
        {
            foreach (var (key, field) in FieldsOf(record.GetType()))
            {
                if (state.GetValueOrDefault(key) is { } text)
                    field.SetValue(record, Decode(key, text, field.FieldType));
            }
        }
    }

    /// <summary>Makes a record the same as another one of its class.</summary>
    public static void Copy(object from, object to)
    {
        foreach (var (_, field) in FieldsOf(to.GetType()))
            field.SetValue(to, field.GetValue(from));
    }

    public static string SerializeValue(object value) => value switch
    {
        string text => text,
        DateTime date => date.ToString("o", FormatCulture),
        TimeSpan span => span.ToString("c", FormatCulture),
        Version version => version.ToString(),
        _ => value.ToJson(),
    };

    /// <exception cref="FormatException">The text is no such value.</exception>
    public static object Decode(string key, string text, Type type)
    {
        try
        {
            return DeserializeValue(text, type) ?? throw new FormatException("The value is null.");
        }
        catch (Exception exception) when (exception is JsonException or FormatException or OverflowException)
        {
            // The value itself may be private.
            Ovrix.LogError($"Cannot parse [{key}] - {type}\n{exception.Message}");
            throw new FormatException($"The state's {key} cannot be read.", exception);
        }
    }

    private static (string, FieldInfo)[] FindFields(Type record) =>
    [
        .. from field in record.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
           let mark = field.GetCustomAttribute<SaveStatePropertyAttribute>()
           where mark != null
           select (mark.hasCustomName ? mark.name : field.Name, field),
    ];

    private static object? DeserializeValue(string text, Type type)
    {
        if (type == typeof(string))
            return text;
        if (type == typeof(DateTime))
            return DateTime.Parse(text, FormatCulture, DateTimeStyles.RoundtripKind);
        if (type == typeof(TimeSpan))
            return TimeSpan.Parse(text, FormatCulture);
        return type == typeof(Version) ? Version.FromString(text) ?? default : RecordJson.Read(text, type);
    }
}
