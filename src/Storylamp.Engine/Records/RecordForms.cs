using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Engine.Records;

/// <summary>
/// How the records of one assembly are read and written. The build writes a table of them for each assembly that has records:
/// for every class whose fields can be stored, and for what they hold.
/// </summary>
public abstract class RecordForms
{
    private static readonly ConcurrentDictionary<Type, RecordForm?> Known = [];
    private static readonly RecordForms Plain = new PlainForms();
    private static RecordForms[] _tables = [Plain];

    /// <summary>What is kept in the fields of one object of this type; null for what nobody can store.</summary>
    internal static RecordForm? Of(Type type) => Known.GetOrAdd(type, Search);

    protected static void Add(RecordForms table) => _tables = [.. _tables, table];

    /// <param name="type">The type's name, as it tells it itself.</param>
    protected abstract RecordForm? Find(string type);

    /// <param name="make">Makes an empty one; null for a class that can only be written.</param>
    /// <param name="fields">The stored ones, those of base classes first.</param>
    protected static RecordForm Record<T>(Func<T>? make, params RecordField[] fields) where T : notnull => new(fields, options =>
    {
        var type = JsonMetadataServices.CreateObjectInfo(options, new JsonObjectInfoValues<T>
        {
            ObjectCreator = make,
            NumberHandling = options.NumberHandling,
            PropertyMetadataInitializer = _ => [.. fields.Select(field => field.Describe(typeof(T), options))],
        });
        if (typeof(IRecordHooks).IsAssignableFrom(typeof(T)))
        {
            type.OnSerializing = record => ((IRecordHooks)record).BeforeWriting();
            type.OnDeserialized = record => ((IRecordHooks)record).AfterReading();
        }
        return type;
    });

    /// <param name="name">The field's name.</param>
    /// <param name="place">Where it lies in a record.</param>
    /// <param name="mayBeNull">Whether it says that it may be null.</param>
    /// <param name="mayHoldNull">Whether it is a list that says that it may hold null.</param>
    protected static RecordField Field<T>(string name, FieldPlace<T> place, bool mayBeNull = false, bool mayHoldNull = false) =>
        new RecordField<T>(name, place, mayBeNull, mayHoldNull);

    protected static RecordForm Array<T>() => Value(options => JsonMetadataServices.CreateArrayInfo(options, As<T[]>(options)));

    protected static RecordForm List<TList, T>() where TList : List<T>, new() =>
        Value(options => JsonMetadataServices.CreateListInfo<TList, T>(options, As(options, () => new TList())));

    protected static RecordForm Dictionary<TDictionary, TKey, T>() where TDictionary : IDictionary<TKey, T>, new() where TKey : notnull =>
        Value(options => JsonMetadataServices.CreateIDictionaryInfo<TDictionary, TKey, T>(options, As(options, () => new TDictionary())));

    /// <summary>Something that can only be written.</summary>
    protected static RecordForm Sequence<TSequence, T>() where TSequence : IEnumerable<T> =>
        Value(options => JsonMetadataServices.CreateIEnumerableInfo<TSequence, T>(options, As<TSequence>(options)));

    protected static RecordForm Stack<T>() => By(new StackConverter<T>());

    protected static RecordForm Enumeration<T>() where T : struct, Enum =>
        Value(options => JsonMetadataServices.CreateValueInfo<T>(options, JsonMetadataServices.GetEnumConverter<T>(options)));

    protected static RecordForm Optional<T>() where T : struct =>
        Value(options => JsonMetadataServices.CreateValueInfo<T?>(options, JsonMetadataServices.GetNullableConverter<T>(options)));

    protected static RecordForm By<T>(JsonConverter<T> converter) =>
        Value(options => JsonMetadataServices.CreateValueInfo<T>(options, converter));

    private static JsonCollectionInfoValues<T> As<T>(JsonSerializerOptions options, Func<T>? make = null) =>
        new() { ObjectCreator = make, NumberHandling = options.NumberHandling };

    private static RecordForm Value(Func<JsonSerializerOptions, JsonTypeInfo> describe) => new([], describe);

    private static RecordForm? Search(Type type)
    {
        Load(type);
        var name = type.ToString();
        return _tables.Select(table => table.Find(name)).FirstOrDefault(form => form != null);
    }

    /// <summary>Makes sure that the tables of those assemblies are there from which something stands in this type.</summary>
    private static void Load(Type type)
    {
        RuntimeHelpers.RunModuleConstructor(type.Module.ModuleHandle);
        foreach (var part in type.HasElementType ? [type.GetElementType()!] : type.GenericTypeArguments)
            Load(part);
    }

    /// <summary>What all records are made of.</summary>
    private sealed class PlainForms : RecordForms
    {
        protected override RecordForm? Find(string type) => type switch
        {
            "System.Object" => By(JsonMetadataServices.ObjectConverter!),
            "System.String" => By(JsonMetadataServices.StringConverter!),
            "System.Boolean" => By(JsonMetadataServices.BooleanConverter),
            "System.Byte" => By(JsonMetadataServices.ByteConverter),
            "System.Int32" => By(JsonMetadataServices.Int32Converter),
            "System.UInt32" => By(JsonMetadataServices.UInt32Converter),
            "System.Int64" => By(JsonMetadataServices.Int64Converter),
            "System.Single" => By(JsonMetadataServices.SingleConverter),
            "System.Double" => By(JsonMetadataServices.DoubleConverter),
            "System.DateTime" => By(JsonMetadataServices.DateTimeConverter),
            "System.TimeSpan" => By(JsonMetadataServices.TimeSpanConverter),
            "System.Text.Json.JsonElement" => By(JsonMetadataServices.JsonElementConverter),
            "System.Byte[]" => By(JsonMetadataServices.ByteArrayConverter!),
            "System.Int32[]" => Array<int>(),
            "System.String[]" => Array<string>(),
            "System.Collections.Generic.List`1[System.Int32]" => List<List<int>, int>(),
            "System.Collections.Generic.List`1[System.String]" => List<List<string>, string>(),
            "System.Collections.Generic.Dictionary`2[System.String,System.String]" => Dictionary<Dictionary<string, string>, string, string>(),
            _ => null,
        };
    }
}
